import type {OrderCarrier} from '@/api/records/checkout'
import {useServer} from '@/api/useServer'
import {Screen} from '@/ui/frame/Screen'
import {wholeList} from '@/ui/lists/shownList'
import {usePagedList} from '@/ui/lists/usePagedList'
import {useNavigate, usePopTo} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {Carriers} from './Carriers'

/** Who takes clothes to an upcycling partner. */
export function CarrierListRecycle({route}: ScreenProps<'CarrierListRecycleScreen'>) {
  const {recyclerID, recyclerLogo, carriersList, selectedProductIDS: ids = [], ...product} = route.params
  const {api, send, once} = useServer()
  const navigate = useNavigate()
  const popTo = usePopTo()
  const loaded = usePagedList(() => api.getRecycleCarrierList(recyclerID), {read: ({carriers}) => ({items: carriers})})

  const choose = async ({id: carrierID, name, logo, info, form}: OrderCarrier) => {
    const openForm = (actionFinalInfo: NonNullable<OrderCarrier['form']>) =>
      navigate('RecycleFinalInfoScreen', {
        ...product,
        recyclerID,
        recyclerLogo,
        carrierID,
        carrierName: name,
        carrierImg: logo,
        shippingPrice: info?.price,
        selectedDeliveryCurrency: info?.info?.currency,
        actionFinalInfo,
        selectedProductIDS: ids,
      })
    if (!ids.length && form) return openForm(form)

    const chosen = {recycler_id: recyclerID, carrier_id: carrierID, upcycle_item_id: product.upcycleItemId}
    const answer = ids.length
      ? await send('POST', api.wardrobeProductAction('recycle'), {
          form: {status: '1', ...chosen, 'ids[]': ids},
          blocks: true,
        })
      : await send('POST', api.addNewUpcycle, {body: chosen, blocks: true})
    if (!answer.ok) return
    const {status, id, form: asked} = answer.data
    // Back from there must not make another order.
    if (id && (!ids.length || status === 'display')) popTo('RecycleThanksPageScreen', {id, logo: recyclerLogo})
    else if (asked) openForm(asked.flat())
  }

  return (
    <Screen menu>
      <Carriers
        list={carriersList?.length ? wholeList(carriersList) : loaded}
        onChoose={carrier => once(() => choose(carrier))}
      />
    </Screen>
  )
}
