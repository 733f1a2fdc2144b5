import {View} from 'react-native'

import type {WardrobeItem} from '@/api/records/wardrobe'
import {isInStatus} from '@/lib/itemStatus'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {Image} from '@/ui/images/Image'
import {radius, space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginHorizontal: space.page,
    padding: space.m,
    borderRadius: radius.card,
    backgroundColor: theme.themeGrayBackgroundColor,
  },
  logo: {width: 30, height: 30, borderRadius: 15},
  text: {flex: 1},
}))

/** Tells that the money goes to a charity or a school. */
export function SupportBanner({item: {statuses, charity, school}}: {item: WardrobeItem}) {
  const styles = useStyles()
  const translate = useTranslate()
  const supported = charity?.id ? charity : school?.id ? school : undefined
  if (!supported || !isInStatus('resell', statuses)) return null
  return (
    <View style={styles.banner}>
      {!!supported.logo && <Image style={styles.logo} source={supported.logo} contentFit="contain" alt="" />}
      <Text type="row" style={styles.text}>
        {`${translate('Sold in support of')} ${supported.name ?? supported.company_name ?? supported.username ?? ''}`}
      </Text>
    </View>
  )
}
