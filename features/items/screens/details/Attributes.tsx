import {View} from 'react-native'

import {space} from '@/ui/theme/themed'
import {Labelled} from './Labelled'

type Props = {category?: string; size?: string; state?: string; brand?: string; color?: string}

/** What is known of an item, a line each. */
export function Attributes({category, size, state, brand, color}: Props) {
  const rows = {'Category:': category, 'Size:': size, 'Condition:': state, 'Brand:': brand, 'Colour:': color}
  const known = Object.entries(rows).filter(([, value]) => value)
  if (!known.length) return null
  return (
    <View style={{gap: space.gap, paddingHorizontal: space.page}}>
      {known.map(([label, value]) => (
        <Labelled key={label} label={label}>
          {value}
        </Labelled>
      ))}
    </View>
  )
}
