import {useRef, useState} from 'react'

import type {CartItem} from '@/api/records/checkout'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'

/** Changes how many of an item lie in the cart. Quick presses add up, and the newest number is sent last. */
export const useQuantities = (reload: () => Promise<void>) => {
  // Whoever leaves the cart at once gets the number that they chose.
  const {send} = useServer({outlives: true})
  const [shown, setShown] = useState<Record<Id, number>>({})
  const asked = useRef(new Map<Id, number>())
  const running = useRef(new Set<Id>())

  const sendNewest = async (id: Id) => {
    running.current.add(id)
    let sent: number | undefined
    while (asked.current.get(id) !== sent) {
      sent = asked.current.get(id)
      const options = {version: '3.0', body: {quantity: sent}, repeats: true}
      const answer = await send('POST', api.setCartItemQuantity(id), options)
      if (!answer.ok) break
    }
    asked.current.delete(id)
    running.current.delete(id)
    await reload()
    // Presses during the load count from the new number on.
    if (!asked.current.has(id))
      setShown(old => Object.fromEntries(Object.entries(old).filter(([one]) => one !== String(id))))
  }

  const quantityOf = ({id, quantity = 1}: CartItem) => shown[id] ?? quantity
  const change = (item: CartItem, by: 1 | -1) => {
    const {id} = item
    const quantity = (asked.current.get(id) ?? quantityOf(item)) + by
    if (quantity < 1) return
    asked.current.set(id, quantity)
    setShown(old => ({...old, [id]: quantity}))
    if (!running.current.has(id)) void sendNewest(id)
  }
  return {quantityOf, change, isChanging: Object.keys(shown).length > 0}
}
