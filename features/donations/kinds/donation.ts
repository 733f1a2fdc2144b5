import {api} from '@/api/table'
import {formParams} from './formParams'
import {toWardrobe} from './toWardrobe'
import type {OrderKind} from './OrderKind'

/** Clothes for a charity. */
export const donation: OrderKind = {
  target: 'donations',
  partner: ({charity}) => charity,

  page: (page, status) => (status ? api.getDonateStickers(page, 20, status) : api.getAllDonateStickers(page, 20)),
  version: undefined,
  details: api.getDonationOrderDetails,
  forEditing: api.getDonateOrderDetails,
  labels: api.getDonateStickersDetails,
  update: api.updateDonationOrder,
  removeItems: api.deleteDonateOrderItems,

  lists: {canPay: true, canRemoveInTabs: true, hasChipBorder: true, start: toWardrobe},
  form: {mustBeFull: false, needsCard: true, asksConsent: true, look: {phone: {sliceValuePrefix: true}}},

  afterCreating: ({id, order_id, donate_id}, hasItems) => {
    const due = donate_id ?? (hasItems ? id : undefined)
    return {id: due ?? order_id ?? id, isDue: !!due}
  },
  openForm: (go, {carrier, partner, ...chosen}) =>
    go('DonateFinalInfoScreen', {
      ...chosen,
      ...formParams(carrier),
      charityID: partner?.id,
      charityLogo: partner?.logo,
    }),
  openResult: (go, id, logo) => go('DonateThanksPageScreen', {id, logo}),
  leaveResult: go => go('WardrobeScreen'),
}
