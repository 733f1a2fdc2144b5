import {View, type StyleProp, type ViewStyle} from 'react-native'

import {space} from '../theme/themed'
import {Shimmer} from './Shimmer'

type Props = {
  columns: number
  rows: number
  gap?: number
  /** Width to height of a tile. */
  ratio?: number
  radius?: number
  /** Grey lines below each picture, where the tile has text. */
  lines?: number
  style?: StyleProp<ViewStyle>
}

const times = (count: number) => Array.from({length: count}, (_, index) => index)

/** A grid of pictures that is still loading. */
export function GridSkeleton({columns, rows, gap = space.m, ratio = 1, radius, lines = 0, style}: Props) {
  return (
    <View style={[{gap}, style]} role="progressbar" aria-label="Loading">
      {times(rows).map(row => (
        <View key={row} style={{flexDirection: 'row', gap}}>
          {times(columns).map(column => (
            <View key={column} style={{flex: 1, gap: space.s}}>
              <Shimmer radius={radius} style={{aspectRatio: ratio}} />
              {times(lines).map(line => (
                <Shimmer key={line} height={12} width={line ? '60%' : '90%'} radius={4} />
              ))}
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}
