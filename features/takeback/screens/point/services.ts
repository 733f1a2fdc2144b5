import type {TakeBack, TakeBackPoint} from '@/api/records/takeback'
import {priceText} from '@/lib/price'
import type {TakebackRoutes} from '../../routes'
import type {Filter} from '../map/search'

/** The hub's map has a card of its own, which differs in what it lets one choose. */
export type CardForm = 'hub' | 'screen'

/** The programmes among which one can choose at a point. */
export const programmesAt = ({takeBacks = []}: TakeBackPoint, form: CardForm, type?: string) =>
  form === 'hub' || !type ? takeBacks : takeBacks.filter(programme => programme.type === type)

/** The one that is chosen from the start: that for which the map shows the point, if it does so for one. */
export const firstAt = (point: TakeBackPoint, form: CardForm, {type, programme}: Filter) => {
  const programmes = programmesAt(point, form, type)
  const wanted = programmes.find(({id}) => String(id) === String(programme))
  return wanted ?? programmes.find(one => one.type === type) ?? programmes[0]
}

const isOutside = (programme?: TakeBack) => programme?.integration_type === 'EXTERNAL_URL'

/** Where a point does nothing with a programme there is nothing to choose. */
export const canChoose = ({carrier}: TakeBackPoint, programme: TakeBack, form: CardForm) =>
  form === 'hub' || !!carrier?.label || !!carrier?.qrcode || isOutside(programme)

const postTypes = {hub: ['CHARITY'], screen: ['CHARITY', 'RETAILER']}

/** The outside page that makes labels for a programme, if it has one. */
export const freePostOf = (programme: TakeBack | undefined, form: CardForm) =>
  (isOutside(programme) && postTypes[form].includes(programme?.type ?? '') && programme?.external_url) || undefined

export const shippingCost = (programme?: TakeBack) => {
  if (programme?.free_shipping) return 'Free'
  return Number(programme?.price) ? priceText(programme?.price) : undefined
}

/** What the form needs to order a label or a code. */
export const orderAt = (
  type: 'label' | 'qrcode',
  point: TakeBackPoint,
  programme: TakeBack | undefined,
  form: CardForm,
): TakebackRoutes['TakeBackFinalInfoScreen'] => {
  const {carrier} = point
  const price = carrier?.info?.price
  const isOwn = form === 'screen' && type === 'qrcode' && point.type === 'TAKE_BACK_POINT'
  return {
    type,
    carrierID: carrier?.id,
    carrierName: carrier?.name,
    carrierImg: carrier?.logo,
    shippingPrice: type === 'label' && !Number(price) ? programme?.price : price,
    actionFinalInfo: carrier?.form ?? [],
    takeBackId: programme?.id ?? (isOwn ? carrier?.id : null),
    pointId: point.id,
    generateWithoutProducts: true,
    orderDetails: point,
    orderAddressTitle: point.description,
  }
}
