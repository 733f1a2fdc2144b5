import {StyleSheet, View} from 'react-native'

import type {CheckoutCarrier} from '@/api/records/checkout'
import {useTaps} from '@/api/useTaps'
import {priceText} from '@/lib/price'
import {Button} from '@/ui/forms/Button'
import {Spinner} from '@/ui/frame/Spinner'
import {useTranslate} from '@/ui/i18n/useTranslate'
import type {ShownRecord} from '@/ui/lists/Loaded'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {ChooseDeliveryAddress} from '../../ChooseDeliveryAddress'
import {ChooseOne} from './ChooseOne'
import type {Destination} from './useDestination'

export type DeliveryProps = {
  shopingMethods: CheckoutCarrier[]
  asked?: ShownRecord<unknown>
  deliveryOption?: CheckoutCarrier
  handleChangeDeliveryMethod: (carrier: CheckoutCarrier) => void
}
type Props = DeliveryProps & {
  destination: Destination
  openMap: () => void
}

const styles = StyleSheet.create({
  below: {alignItems: 'flex-start', gap: space.s, paddingBottom: space.l},
  button: {alignSelf: 'flex-start', marginTop: space.s},
})

/** The ways of delivery. Below the chosen one stands where it goes. */
export function ChooseDeliveryPoint({shopingMethods, deliveryOption, destination, openMap, ...props}: Props) {
  const translate = useTranslate()
  const tap = useTaps('Checkout')
  const {choice, isPointLoading} = destination
  const {description, address, city} = choice.point ?? {}

  const handleOpenMap = () => {
    tap('Open Map Btn', {tap_element_id: 'checkout_map'})
    openMap()
  }
  return (
    <ChooseOne
      title="Select delivery"
      options={shopingMethods}
      chosen={deliveryOption}
      nameOf={({name, price, currency}) => `${name} - ${priceText(price, currency)}`}
      onChoose={props.handleChangeDeliveryMethod}
      asked={props.asked}
    >
      {deliveryOption?.type === 'POINT' && (
        <View style={styles.below}>
          {isPointLoading ? (
            <Spinner />
          ) : choice.point ? (
            [description, address, city].filter(Boolean).map(line => (
              <Text key={line} type="body">
                {line}
              </Text>
            ))
          ) : (
            <Text type="body" tone="secondary">
              {translate('No point selected')}
            </Text>
          )}
          <Button kind="small" title="Change Pick-Up Point" style={styles.button} onPress={handleOpenMap} />
        </View>
      )}
      {deliveryOption?.type === 'ADDRESS' && (
        <View style={styles.below}>
          <ChooseDeliveryAddress chosen={destination.shipping} />
        </View>
      )}
    </ChooseOne>
  )
}
