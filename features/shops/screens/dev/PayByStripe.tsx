import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import {CardField} from '@/platform/CardField'
import {confirmCard} from '@/platform/cardSheet'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

type Props = {
  publishableKey: string
  /** Names the payment to confirm; nothing if there is none. */
  getClientSecret: () => Promise<string | undefined>
}

const styles = StyleSheet.create({
  block: {gap: space.l, paddingHorizontal: space.page},
  pay: {fontSize: 20, fontWeight: '700'},
})

/** The provider's own card field, with its button. */
export function PayByStripe({publishableKey, getClientSecret}: Props) {
  const translate = useTranslate()
  const [error, setError] = useState<string>()
  const [isPaying, setIsPaying] = useState(false)

  const pay = async () => {
    if (isPaying) return
    setError(undefined)
    setIsPaying(true)
    const secret = await getClientSecret()
    if (secret) setError(await confirmCard(publishableKey, secret))
    setIsPaying(false)
  }
  return (
    <View style={styles.block}>
      <CardField publishableKey={publishableKey} onComplete={() => setError(undefined)} />
      {!!error && (
        <Text type="note" tone="danger">
          {translate(error)}
        </Text>
      )}
      <VeskButton
        fill
        size="large"
        title="Pay"
        customLabelStyles={styles.pay}
        isLoading={isPaying}
        onPress={() => void pay()}
      />
    </View>
  )
}
