import type {PaymentTarget} from '@/api/records/checkout'
import type {ActionOrder} from '@/api/records/donations'
import type {Id} from '@/api/route'
import {api} from '@/api/worker'

/** How the orders differ by which clothes go on to a second life. */
export const kinds = {
  donation: {
    target: 'donations' satisfies PaymentTarget,
    page: (page: number, status?: string | null) =>
      status ? api.getDonateStickers(page, 20, status) : api.getAllDonateStickers(page, 20),
    version: undefined,
    details: (id: Id) => api.getDonationOrderDetails(id),
    forEditing: (id: Id) => api.getDonateOrderDetails(id),
    update: (id: Id) => api.updateDonationOrder(id),
    labels: (id: Id) => api.getDonateStickersDetails(id),
    removeItems: (id: Id) => api.deleteDonateOrderItems(id),
    partner: ({charity}: ActionOrder) => charity,
  },
  upcycle: {
    target: 'upcycles' satisfies PaymentTarget,
    page: (page: number, status?: string | null) =>
      status ? api.getRecycleStickers(page, 20, status) : api.getAllRecycleStickers(page, 20),
    version: '5.4',
    details: (id: Id) => api.getUpcyclesOrderDetails(id),
    forEditing: (id: Id) => api.getUpcycleOrderDetails(id),
    update: (id: Id) => api.updateUpcyclesOrder(id),
    labels: (id: Id) => api.getRecycleStickersDetails(id),
    removeItems: (id: Id) => api.deleteRecycleOrderItems(id),
    partner: ({recycler}: ActionOrder) => recycler,
  },
} as const

export type Kind = keyof typeof kinds
