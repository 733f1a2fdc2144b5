import {StyleSheet, View} from 'react-native'

import type {Brand} from '@/api/records/startup'
import {inPages} from '@/lib/inPages'
import {useAppSize} from '@/ui/frame/useAppSize'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {Carousel} from '@/ui/lists/Carousel'
import {Shimmer} from '@/ui/lists/Shimmer'
import {colors} from '@/ui/theme/colors'
import {space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  brands: readonly Brand[]
  chosen?: string
  onPress: (brand: Brand) => void
}

const perPage = 5
/** From so many on there would be too many dots. */
const many = 25

const useStyles = themed(theme => ({
  page: {flexDirection: 'row', justifyContent: 'center'},
  logo: {overflow: 'hidden', borderWidth: 1, borderColor: theme.borderBottomColor},
}))
const plain = StyleSheet.create({
  others: {opacity: 0.4},
  logo: {flex: 1, backgroundColor: colors.white},
  // The room of the dots.
  loading: {paddingBottom: 2 * space.m + 8},
})

const useSizes = () => {
  const {width} = useAppSize()
  return {side: width / 6.5, gap: width * 0.032}
}

/** The same while they load. */
export function TopBrandsSkeleton() {
  const styles = useStyles()
  const {side, gap} = useSizes()
  return (
    <View style={[styles.page, plain.loading, {gap}]}>
      {[1, 2, 3, 4, 5].map(at => (
        <Shimmer key={at} width={side} height={side} radius={side / 2} />
      ))}
    </View>
  )
}

/** The brands to choose from, five at a time. */
export function TopBrands({brands, chosen, onPress}: Props) {
  const styles = useStyles()
  const {side, gap} = useSizes()
  const chosenAt = chosen ? brands.findIndex(({name}) => name === chosen) : -1
  return (
    <Carousel
      data={inPages(brands, perPage)}
      index={chosenAt < 0 ? undefined : Math.floor(chosenAt / perPage)}
      dots={brands.length < many ? 'below' : undefined}
      renderItem={page => (
        <View style={[styles.page, {gap}]}>
          {page.map((brand, at) =>
            brand.type === 'dummy' ? (
              <View key={at} style={{width: side, height: side}} />
            ) : (
              <Touchable
                key={at}
                style={[
                  styles.logo,
                  {width: side, height: side, borderRadius: side / 2},
                  !!chosen && chosen !== brand.name && plain.others,
                ]}
                aria-label={brand.name}
                isOn={chosen === brand.name}
                onPress={() => onPress(brand)}
              >
                <Image
                  source={brand.logo ?? imageConstants.noPicture}
                  style={plain.logo}
                  contentFit="contain"
                  priority="high"
                  alt=""
                />
              </Touchable>
            ),
          )}
        </View>
      )}
    />
  )
}
