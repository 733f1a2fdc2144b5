import {View, type StyleProp, type ViewStyle} from 'react-native'

import {useTranslate} from '../i18n/useTranslate'
import {space} from '../theme/themed'
import {Shimmer} from './Shimmer'

type Props = {
  columns: number
  rows: number
  gap?: number
  /** Width to height of a tile. */
  ratio?: number
  /** The same for tiles of every width. */
  height?: number
  radius?: number
  /** Grey lines below each picture, where the tile has text. */
  lines?: number
  /** A face and a name above each picture. */
  showOwner?: boolean
  style?: StyleProp<ViewStyle>
}

const times = (count: number) => Array.from({length: count}, (_, index) => index)

/** A grid of pictures that is still loading. */
export function GridSkeleton({columns, rows, gap = space.m, radius, lines = 0, showOwner, style, ...tile}: Props) {
  const {height, ratio = 1} = tile
  const translate = useTranslate()
  return (
    <View style={[{gap}, style]} role="progressbar" aria-label={translate('Loading')}>
      {times(rows).map(row => (
        <View key={row} style={{flexDirection: 'row', gap}}>
          {times(columns).map(column => (
            <View key={column} style={{flex: 1, gap: space.s}}>
              {showOwner && (
                <View style={{flexDirection: 'row', alignItems: 'center', gap: 7, height: 24}}>
                  <Shimmer width={20} height={20} radius={10} />
                  <Shimmer width={100} height={15} />
                </View>
              )}
              <Shimmer radius={radius} height={height} style={!height && {aspectRatio: ratio}} />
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
