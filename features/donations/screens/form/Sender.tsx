import {StyleSheet, View} from 'react-native'

import {addressLines} from '@/features/checkout/addressLines'
import type {ChosenAddress} from '@/features/checkout/useChosenAddress'
import {Button} from '@/ui/forms/Button'
import {Spinner} from '@/ui/frame/Spinner'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {LoadFailure} from '@/ui/lists/LoadFailure'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({box: {gap: space.s}, button: {alignSelf: 'flex-start', marginTop: space.s}})

/** Who sends a parcel, and from where. */
export function Sender({chosen: {address, isLoading, retry, pick}}: {chosen: ChosenAddress}) {
  const translate = useTranslate()
  return (
    <View style={styles.box}>
      <Text type="name">{translate('Your address')}</Text>
      {isLoading && <Spinner style={{alignSelf: 'flex-start'}} />}
      {retry && <LoadFailure onRetry={retry} isPart />}
      {address &&
        addressLines(address).map(line => (
          <Text key={line} type="body" tone="secondary">
            {line}
          </Text>
        ))}
      <Button kind="smallSecond" title="Change Address" style={styles.button} onPress={() => pick()} />
    </View>
  )
}
