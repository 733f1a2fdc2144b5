import {useRef} from 'react'

/**
 * Orders what is chosen once. As long as the choice stays the same, the next press gets the order that was made before,
 * and only pays for it. `forget` ends that, once the order is paid or can't be any more.
 */
export const useOrderOnce = <Order extends object>() => {
  const last = useRef<{chosen: string; order: Order}>(undefined)

  /** `make` hears of the order that was made for another choice. */
  const orderOnce = async (choice: unknown, make: (earlier?: Order) => Promise<Order | undefined>) => {
    const chosen = JSON.stringify(choice)
    if (last.current?.chosen === chosen) return {...last.current.order, isNew: false}
    const order = await make(last.current?.order)
    if (!order) return undefined
    last.current = {chosen, order}
    return {...order, isNew: true}
  }
  return {
    orderOnce,
    forget: () => {
      last.current = undefined
    },
  }
}
