import {CardField as Field, initStripe} from '@stripe/stripe-react-native'
import {useEffect, useState} from 'react'

import {config} from './config'

type Props = {
  publishableKey: string
  /** All of the card is typed in. */
  onComplete: () => void
}

/** The payment provider's own field: the app never sees what is typed there. */
export function CardField({publishableKey, onComplete}: Props) {
  // On Android a field that is there before the provider's key ends the app.
  const [isReady, setIsReady] = useState(false)
  useEffect(() => {
    if (!publishableKey) return
    initStripe({publishableKey, merchantIdentifier: config.merchantId}).then(() => setIsReady(true), console.log)
  }, [publishableKey])
  if (!isReady) return
  return (
    <Field
      postalCodeEnabled={false}
      placeholders={{number: '4242 4242 4242 4242'}}
      cardStyle={{backgroundColor: '#FFFFFF', textColor: '#000000'}}
      style={{width: '100%', height: 50}}
      onCardChange={({complete}) => {
        if (complete) onComplete()
      }}
    />
  )
}
