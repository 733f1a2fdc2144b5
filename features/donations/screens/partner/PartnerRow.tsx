import {StyleSheet, View} from 'react-native'

import type {Recycler} from '@/api/records/donations'
import {OrderFrame} from '@/features/orders/OrderFrame'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Logo} from '@/ui/images/Logo'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {CardButton} from '../../CardButton'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12},
  texts: {flex: 1, gap: space.s},
  button: {marginVertical: space.s},
})

/** Somebody who makes new things out of old clothes. */
export function PartnerRow({partner: {name, logo}, onPress}: {partner: Recycler; onPress: () => void}) {
  const translate = useTranslate()
  return (
    <OrderFrame>
      <View style={styles.row}>
        <Logo url={logo} side={90} />
        <View style={styles.texts}>
          <Text type="name">
            {translate('UPCYCLE WITH ')}
            {name === 'Quorvel' ? 'Quorvel app' : name}
          </Text>
          <Text type="body" tone="secondary">
            {translate('We make cool new products out of your old items')}
          </Text>
          <CardButton title="DONATE TO Quorvel app" style={styles.button} onPress={onPress} />
          <Text type="tag" tone="secondary">
            {translate('FREE SHIPPING BY POST')}
          </Text>
        </View>
      </View>
    </OrderFrame>
  )
}
