import {StyleSheet, View} from 'react-native'

import type {ReturnsBrand} from '@/api/records/shops'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Logo} from '@/ui/images/Logo'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, shadow, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {usePartnerPage} from './usePartnerPage'

/** The page of a brand that a tap opens: for a new return, or for one on its way. */
export type ReturnsTab = 'new_url' | 'track_url'
type Props = {title: string; tab: ReturnsTab; brands: readonly ReturnsBrand[]}

const styles = StyleSheet.create({
  section: {gap: space.m},
  rows: {flexDirection: 'row', flexWrap: 'wrap', gap: space.gap},
  tile: {borderRadius: radius.picture, boxShadow: shadow.card},
  logo: {borderWidth: space.s, borderColor: colors.white},
})

/** Brands as tiles, four in a row. */
export function ReturnsBrandSection({title, tab, brands}: Props) {
  const translate = useTranslate()
  const width = (useAppSize().width - 2 * space.page - 3 * space.gap) / 4
  const {open} = usePartnerPage('MY RETURNS')
  if (!brands.length) return null
  return (
    <View style={styles.section}>
      <Text type="heading">{translate(title)}</Text>
      <View style={styles.rows}>
        {brands.map(({id, name, logo, returns}) => {
          const url = returns?.[0]?.[tab]
          return (
            <Touchable key={id} style={styles.tile} aria-label={name} onPress={url ? () => open(url) : undefined}>
              <Logo url={logo} side={width} style={styles.logo} />
            </Touchable>
          )
        })}
      </View>
    </View>
  )
}
