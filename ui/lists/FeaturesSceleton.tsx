import {View} from 'react-native'

import {useTranslate} from '../i18n/useTranslate'
import {size} from '../theme/themed'
import {Shimmer} from './Shimmer'

const widths = [110, 100, 100, 100, 100]

/** A row of tabs or chips that is still loading. */
export function FeaturesSceleton() {
  const translate = useTranslate()
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        height: size.touch,
        gap: 10,
        paddingHorizontal: 20,
        overflow: 'hidden',
      }}
      role="progressbar"
      aria-label={translate('Loading')}
    >
      {widths.map((width, index) => (
        <Shimmer key={index} width={width} height={22} radius={11} />
      ))}
    </View>
  )
}
