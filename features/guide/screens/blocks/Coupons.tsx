import {ScrollView, View} from 'react-native'

import type {BlockLink} from '@/api/records/blocks'
import type {Id} from '@/api/route'
import {SectionHeader} from '@/features/blocks/SectionHeader'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {useOpenLink} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {firstAction, slidesOf, type GuideBlockProps} from '../guide'

type GuideCoupon = BlockLink & {id: Id; logo?: string | null; discount?: string}

const useStyles = themed(theme => ({
  panel: {paddingVertical: space.m, gap: space.m, backgroundColor: theme.themeGrayBackgroundColor},
  row: {gap: space.l, paddingHorizontal: space.page},
  coupon: {width: 84, alignItems: 'center', gap: space.s},
  logo: {width: 68, height: 68, borderRadius: 34, backgroundColor: colors.white},
  discount: {fontSize: 13, lineHeight: 18, textAlign: 'center'},
  all: {alignSelf: 'center', width: 180},
}))

/** Coupons side by side, and the way to all of them. */
export function Coupons({block}: GuideBlockProps<GuideCoupon>) {
  const styles = useStyles()
  const translate = useTranslate()
  const openLink = useOpenLink()
  const action = firstAction(block)
  return (
    <View style={styles.panel}>
      <SectionHeader title={translate(block.meta_data?.title)} details={slidesOf(block)} bgStoreColor="transparent" />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {block.items?.map(({id, logo, discount, link}) => (
          <Touchable
            key={id}
            style={styles.coupon}
            onPress={() => link?.screen && openLink(link.screen, link.params ?? {})}
          >
            <Image source={logo} style={styles.logo} contentFit="contain" priority="high" alt="" />
            <Text type="name" numberOfLines={2} style={styles.discount}>
              {discount}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      <Button
        title={action?.name ?? ''}
        style={styles.all}
        onPress={() => openLink(action?.link?.screen || 'HomeScreen', action?.link?.params ?? {})}
      />
    </View>
  )
}
