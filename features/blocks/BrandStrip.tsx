import {ScrollView, View} from 'react-native'

import type {Brand} from '@/api/records/startup'
import type {Id} from '@/api/route'
import {useAppSize} from '@/ui/frame/useAppSize'
import {imageConstants} from '@/ui/images/imageConstants'
import {colors} from '@/ui/theme/colors'
import {space, themed} from '@/ui/theme/themed'
import {Text} from '@/ui/Text'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'

export type BrandStripProps = {
  /** With what they take off, where that shall stand below. */
  brands: (Brand & {discount?: string})[]
  /** How wide a logo is; else four of them show at once. */
  size?: number
  selectedId?: Id
  /** Keeps to one row, however many there are. */
  isOneRow?: boolean
  /** Without it the logos are only looked at. */
  onPress?: (brand: Brand) => void
}

const useStyles = themed(theme => ({
  rows: {paddingHorizontal: space.page},
  both: {gap: space.gap},
  row: {flexDirection: 'row', gap: space.gap},
  brand: {alignItems: 'center', gap: space.s},
  logo: {borderWidth: 1, borderColor: theme.borderBottomColor, overflow: 'hidden'},
  picture: {flex: 1, backgroundColor: colors.white},
  selected: {borderWidth: 3, borderColor: colors.accent},
}))

/** The round logos of brands: up to five in one row, more in two that scroll together. */
export function BrandStrip({brands, size, selectedId, isOneRow, onPress}: BrandStripProps) {
  const styles = useStyles()
  const {width: screen} = useAppSize()
  const width = size ?? (screen - 80) / 4
  const half = brands.length > 5 && !isOneRow ? Math.ceil(brands.length / 2) : brands.length
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.rows}>
      <View style={styles.both}>
        {[brands.slice(0, half), brands.slice(half)].map((row, at) => (
          <View key={at} style={styles.row}>
            {row.map(brand => (
              <Touchable
                key={brand.id}
                style={styles.brand}
                aria-label={[brand.name, brand.discount].filter(Boolean).join(', ')}
                isOn={selectedId === undefined ? undefined : brand.id === selectedId}
                onPress={onPress && (() => onPress(brand))}
              >
                <View
                  style={[
                    styles.logo,
                    {width, height: width, borderRadius: width / 2},
                    brand.id === selectedId && styles.selected,
                  ]}
                >
                  <Image
                    source={brand.logo ?? imageConstants.noPicture}
                    style={styles.picture}
                    contentFit="contain"
                    alt={onPress ? '' : brand.name}
                  />
                </View>
                {!!brand.discount && <Text type="name">{brand.discount}</Text>}
              </Touchable>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  )
}
