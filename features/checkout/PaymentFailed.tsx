import {refusedCardDrawing} from '@/ui/icons/drawings'
import {ResultView} from './ResultView'

type Props = {
  /** Whom the payment was for. */
  logo?: string | null
  onPay: () => void
}

/** What a page says whose payment hasn't been made. */
export const PaymentFailed = ({logo, onPay}: Props) => (
  <ResultView
    logo={logo}
    drawing={refusedCardDrawing}
    title="Payment Failed"
    texts={[
      'Uh oh, something seems to have gone wrong with your payment. Please return to the VESK app now and complete the transaction.',
    ]}
    heading="Return to payment"
    button="Go to payment"
    onPress={onPay}
  />
)
