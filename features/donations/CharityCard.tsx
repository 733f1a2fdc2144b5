import {StyleSheet, View} from 'react-native'

import type {Charity} from '@/api/records/charities'
import {OrderFrame} from '@/features/orders/OrderFrame'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Logo} from '@/ui/images/Logo'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {CardButton} from './CardButton'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  texts: {flex: 1, gap: space.s},
})

/** One of the charities among which a giver chooses. Its logo alone names it. */
export function CharityCard({charity, onPress}: {charity: Charity; onPress: () => void}) {
  const translate = useTranslate()
  return (
    <OrderFrame>
      <View style={styles.row}>
        <Logo url={charity.logo} side={90} alt={charity.name || charity.username} />
        <View style={styles.texts}>
          <Text type="name">{translate('Donate to charity')}</Text>
          <Text type="body" tone="secondary">
            {translate('Help raise money for charitable causes')}
          </Text>
        </View>
      </View>
      <CardButton isLarge title="DONATE TO CHARITY" onPress={onPress} />
    </OrderFrame>
  )
}
