import {Button} from '@/ui/forms/Button'
import {Loaded} from '@/ui/lists/Loaded'
import {SaveButton} from '../../parts/SaveButton'
import {PayoutsPanel} from './PayoutsPanel'
import {ServiceButton} from './ServiceButton'
import {usePayouts} from './usePayouts'

export function PayoutsWithPaypal() {
  const {payouts, connect, disconnect, isBusy} = usePayouts('paypal')
  return (
    <Loaded record={payouts} isFresh isPart>
      {({id, status}) =>
        id ? (
          <SaveButton title="Disconnect Paypal" isBusy={isBusy} onPress={disconnect} />
        ) : (
          <PayoutsPanel
            title={status ? 'Payouts with PayPal successfully configured' : 'Set Up Your Payouts\nwith PayPal'}
            about="Vesk Wardrobe partners with PayPal to transfer earnings to your bank account"
            note="You will be redirected to PayPal to complete the onboarding process"
          >
            <ServiceButton
              service="paypal"
              title={status ? 'CHANGE ACCOUNT' : 'SET UP PAYMENTS'}
              isBusy={isBusy}
              onPress={() => connect(() => void payouts.reload())}
            />
            {!!status && <Button title="DISCONNECT" onPress={disconnect} />}
          </PayoutsPanel>
        )
      }
    </Loaded>
  )
}
