import type {Id} from '@/api/route'
import {useServer} from '@/api/useServer'
import {useWardrobeChanged} from '@/api/useWardrobeChanged'
import {openLabels} from '@/platform/openOutside'
import {useNavigate} from '@/ui/navigate'
import {kinds, type Kind} from './kinds/kinds'

/** What can be done with an order that was made before. */
export const useOrderSteps = (kind: Kind) => {
  const {send} = useServer()
  const navigate = useNavigate()
  const wardrobeChanged = useWardrobeChanged()
  const {labels, forEditing, partner, openForm} = kinds[kind]

  return {
    /** Opens an order's labels. Tells whether there were any. */
    showLabels: async (id: Id) => {
      const answer = await send('POST', labels(id), {blocks: true})
      if (!answer.ok || !answer.data.labels.length) return false
      openLabels(answer.data.labels)
      // Clothes for a charity with a page of its own leave only now.
      wardrobeChanged()
      return true
    },
    /** Opens an order's form again, whose end is the payment. */
    edit: async (orderID: Id) => {
      const answer = await send('GET', forEditing(orderID), {blocks: true})
      if (!answer.ok) return
      const order = answer.data
      const carrier = order.carriers?.find(({id}) => id === order.selected_carrier)
      if (carrier) openForm(navigate, {carrier, partner: partner(order), orderID})
    },
  }
}
