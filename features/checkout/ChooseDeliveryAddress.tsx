import {StyleSheet, View} from 'react-native'

import {Button} from '@/ui/forms/Button'
import {Spinner} from '@/ui/frame/Spinner'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {LoadFailure} from '@/ui/lists/LoadFailure'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {addressLines} from './addressLines'
import type {ChosenAddress} from './useChosenAddress'

type Props = {
  chosen: ChosenAddress
  withoutEmail?: boolean
}

const styles = StyleSheet.create({
  box: {alignItems: 'flex-start', gap: space.s},
  button: {alignSelf: 'flex-start', marginTop: space.s},
})

/** An address and the way to choose another one. */
export function ChooseDeliveryAddress({chosen, withoutEmail}: Props) {
  const {address, isLoading, isNone, retry, pick} = chosen
  const translate = useTranslate()
  const contact = [
    address?.phone && `Phone: ${address.phone}`,
    !withoutEmail && address?.email && `Email: ${address.email}`,
  ].filter((line): line is string => !!line)
  return (
    <View style={styles.box}>
      {isLoading ? (
        <Spinner />
      ) : retry ? (
        <LoadFailure onRetry={retry} isPart />
      ) : address?.id ? (
        [...addressLines(address), ...contact.map(line => translate(line))].map(line => (
          <Text key={line} type="body">
            {line}
          </Text>
        ))
      ) : (
        <Text type="body" tone="secondary">
          {translate('No address selected')}
        </Text>
      )}
      <Button
        kind={isNone ? 'small' : 'smallSecond'}
        title={isNone ? 'Select Address' : 'Change Address'}
        style={styles.button}
        onPress={() => pick()}
      />
    </View>
  )
}
