import {StyleSheet, View} from 'react-native'

import type {CouponDetails as Details} from '@/api/records/coupons'
import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {copyText} from '@/platform/clipboard'
import {openInAppBrowser} from '@/platform/openInAppBrowser'
import {useAppDispatch} from '@/store'
import {changesSaved, openAlertMobile} from '@/store/modalAlertMobile'
import {Button} from '@/ui/forms/Button'
import {VeskButton} from '@/ui/forms/VeskButton'
import {Screen} from '@/ui/frame/Screen'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {FitWidthImage} from '@/ui/images/FitWidthImage'
import {Logo} from '@/ui/images/Logo'
import {LoadedPage} from '@/ui/lists/Loaded'
import {useOpenLink} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {Text} from '@/ui/Text'
import {radius, space} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {formatDate} from './expiry'

const styles = StyleSheet.create({
  page: {gap: space.xl, paddingBottom: space.xl},
  // The small picture lies half on the big one.
  head: {flexDirection: 'row', alignItems: 'flex-end', gap: space.l, marginTop: -40, paddingHorizontal: space.page},
  // A dimmed one would let the big picture through.
  logo: {borderRadius: radius.picture},
  side: {flex: 1, alignItems: 'flex-start', gap: space.m},
  visit: {alignSelf: 'flex-start'},
  texts: {gap: space.m, paddingHorizontal: space.page},
})

/** All about one coupon, and the way to where it is used. */
export function CouponDetails({route}: ScreenProps<'CouponDetailsScreen'>) {
  const {id, couponCode} = route.params
  const details = useRecord(api.getCouponDetails(id))
  const translate = useTranslate()
  const dispatch = useAppDispatch()
  const openLink = useOpenLink()
  const {isDark, themeMainBackgroundColor} = useTheme()

  const visit = ({link, sites}: Details) => {
    const site = sites?.[0]
    if (link?.screen) openLink(link.screen, link.params)
    else if (site) void openInAppBrowser(site.url, {isDark})
  }
  const copy = async (code: string) => {
    const isCopied = await copyText(code)
    dispatch(isCopied ? openAlertMobile('success', changesSaved) : openAlertMobile('error', 'Something went wrong!'))
  }
  return (
    <Screen menu>
      <LoadedPage record={details} missing="This coupon is no longer there">
        {({coupon}) => (
          <View style={styles.page}>
            <View>
              {!!coupon.header && <FitWidthImage source={coupon.header} ratio={2} />}
              <View style={[styles.head, !coupon.header && {marginTop: space.l}]}>
                <View style={[styles.logo, {backgroundColor: themeMainBackgroundColor}]}>
                  <Logo url={coupon.thumbnail} side={100} />
                </View>
                <View style={styles.side}>
                  <Button
                    title={coupon.link ? 'Shopping' : 'Visit page'}
                    kind="small"
                    style={styles.visit}
                    onPress={() => visit(coupon)}
                  />
                  {!!coupon.expire_at && (
                    <Text type="note" tone="secondary">
                      {`${translate('Expires')} ${formatDate(coupon.expire_at)}`}
                    </Text>
                  )}
                </View>
              </View>
            </View>
            <View style={styles.texts}>
              <Text type="title">{coupon.name}</Text>
              <Text type="body" tone="secondary">
                {coupon.description}
              </Text>
            </View>
            {!!coupon.footer && <FitWidthImage source={coupon.footer} ratio={2} />}
            {!!couponCode && <VeskButton title="Copy" onPress={() => void copy(couponCode)} />}
          </View>
        )}
      </LoadedPage>
    </Screen>
  )
}
