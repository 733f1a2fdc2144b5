import type {FormRow, OrderCarrier} from '@/api/records/checkout'
import type {Answer, Id} from '@/api/route'
import type {Url} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {Loaded} from '@/ui/lists/Loaded'
import {OrderForm, type OrderFormProps} from './OrderForm'

type Props = Omit<OrderFormProps, 'actionFinalInfo'> & {
  /** A link brings none. */
  actionFinalInfo?: readonly FormRow[]
  /** Where the carrier's form is found then. */
  carriers?: Url<{GET: Answer<{carriers?: OrderCarrier[]; selected_carrier?: Id | null}>}> | false
}

/** An order's form as all that a screen shows below its header. */
export function OrderFormPage({actionFinalInfo, carriers, ...form}: Props) {
  const asked = useRecord(actionFinalInfo || !carriers ? undefined : carriers)
  if (actionFinalInfo || !carriers) return <OrderForm {...form} actionFinalInfo={actionFinalInfo ?? []} />
  return (
    <Loaded record={asked}>
      {found => {
        const carrierID = form.carrierID || found.selected_carrier || ''
        const carrier = found.carriers?.find(({id}) => String(id) === String(carrierID))
        return (
          <OrderForm
            {...form}
            carrierID={carrierID}
            carrierImg={form.carrierImg ?? carrier?.logo}
            shippingPrice={form.shippingPrice ?? carrier?.info?.price}
            actionFinalInfo={carrier?.form ?? []}
          />
        )
      }}
    </Loaded>
  )
}
