import {useRef} from 'react'

import type {Id} from '@/api/route'
import {isRefusal, useServer} from '@/api/useServer'
import {useAppDispatch} from '@/store'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {orderOf, type Find, type Finds} from './finds'

/** The wardrobe keeps names without the blanks around them. */
const nameOf = ({name}: Pick<Find, 'name'>) => name?.trim() ?? ''

/** Brings things from a shop into the wardrobe, each of them once, and gives the ids that they have there. */
export const useImport = () => {
  const dispatch = useAppDispatch()
  const {api, send} = useServer({outlives: true})
  /** When the last order was made, if no answer told what became of it. */
  const lost = useRef<Date>(undefined)

  /** What the lost order has brought all the same: each thing's id by its name. */
  const readArrived = async (boughtAt: Date) => {
    const wardrobe = await send('GET', api.getWardrobe(1, 18, {sort: 'position', direction: 'asc'}))
    if (!wardrobe.ok) return undefined
    const arrived = Object.values(wardrobe.data.items ?? [])
      .flat()
      .filter(({buy_at}) => Date.parse(buy_at ?? '') === boughtAt.getTime())
    return new Map<string, Id | undefined>(arrived.map(item => [nameOf(item), item.id]))
  }

  return async (finds: Finds): Promise<(Id | null)[] | undefined> => {
    const arrived = lost.current ? await readArrived(lost.current) : new Map<string, Id | undefined>()
    if (!arrived) return undefined
    const success = finds.length > 1 ? 'Items added to the wardrobe' : 'Item added to the wardrobe'
    const missing = finds.filter(find => !arrived.has(nameOf(find)))
    const boughtAt = lost.current ?? new Date()
    if (missing.length) {
      const body = orderOf(missing, boughtAt)
      const answer = await send('POST', api.addProductsToWardrobe, {body, success, isLong: true, blocks: true})
      if (!answer.ok) {
        if (!isRefusal(answer) && !answer.isOver) lost.current = boughtAt
        return undefined
      }
      missing.forEach((find, at) => arrived.set(nameOf(find), answer.data.items?.[at]))
    } else dispatch(openAlertMobile('success', success))
    lost.current = undefined
    return finds.map(find => arrived.get(nameOf(find)) ?? null)
  }
}
