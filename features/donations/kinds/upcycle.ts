import {api} from '@/api/table'
import {formParams} from './formParams'
import {toWardrobe} from './toWardrobe'
import type {OrderKind} from './OrderKind'

/** Clothes for a partner that makes new things of them. */
export const upcycle: OrderKind = {
  target: 'upcycles',
  partner: ({recycler}) => recycler,

  page: (page, status) => (status ? api.getRecycleStickers(page, 20, status) : api.getAllRecycleStickers(page, 20)),
  version: '5.4',
  details: api.getUpcyclesOrderDetails,
  forEditing: api.getUpcycleOrderDetails,
  labels: api.getRecycleStickersDetails,
  update: api.updateUpcyclesOrder,
  removeItems: api.deleteRecycleOrderItems,

  lists: {canPay: false, canRemoveInTabs: false, hasChipBorder: false, start: toWardrobe},
  form: {
    mustBeFull: true,
    needsCard: false,
    asksConsent: false,
    look: {
      isTitleInside: true,
      phone: {sliceValuePrefix: true, disableArrowIcon: true, customCountryPickerProps: {}},
      hints: {weight: 'Please enter the size of the package you are sending to Kestrow'},
    },
  },

  afterCreating: ({status = '', id, upcycle_id}, hasItems) => {
    const asks = ['must_pay', 'WAIT_FOR_PAY', ...(hasItems ? [] : ['TO_BE_PAID'])]
    if (upcycle_id && asks.includes(status)) return {id: upcycle_id, isDue: true}
    const isShown = status === 'display' && upcycle_id
    return {id: isShown || !hasItems ? upcycle_id : id, isDue: false}
  },
  openForm: (go, {carrier, partner, ...chosen}) =>
    go('RecycleFinalInfoScreen', {
      ...chosen,
      ...formParams(carrier),
      recyclerID: partner?.id,
      recyclerLogo: partner?.logo,
      selectedDeliveryCurrency: carrier.info?.info?.currency,
    }),
  openResult: (go, id, logo) => go('RecycleThanksPageScreen', {id, logo}),
  leaveResult: go => go('WardrobeScreen'),
}
