import {Loaded} from '@/ui/lists/Loaded'
import {SaveButton} from '../../parts/SaveButton'
import {PayoutsPanel} from './PayoutsPanel'
import {ServiceButton} from './ServiceButton'
import {usePayouts} from './usePayouts'

export function PayoutsWithStripe() {
  const {payouts, connect, disconnect, isBusy} = usePayouts('stripe')
  return (
    <Loaded record={payouts} isFresh isPart>
      {({id}) =>
        id ? (
          <SaveButton title="Disconnect stripe" isBusy={isBusy} onPress={disconnect} />
        ) : (
          <PayoutsPanel
            title="Set Up Your Payouts with Stripe"
            about="Vesk Wardrobe partners with Stripe to transfer earrings to your bank account"
            note="You will be redirected to Stripe to complete the onboarding process"
          >
            <ServiceButton service="stripe" title="SET UP PAYMENTS" isBusy={isBusy} onPress={() => connect()} />
          </PayoutsPanel>
        )
      }
    </Loaded>
  )
}
