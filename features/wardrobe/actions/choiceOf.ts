import type {WardrobeItem} from '@/api/records/wardrobe'
import {isTaken} from '@/lib/itemStatus'

/** Each of these runs on several items together. */
const collecting = ['donate', 'donate_external', 'recycle', 'returns']

/**
 * What choosing an action in an item's menu leads to: the item joins the selection, or the action runs on it at once.
 * `selecting` is what other items are being selected for.
 */
export const choiceOf = (item: WardrobeItem, action: string, selecting: string, isForOne = false) => {
  if (isTaken(item)) return 'refuse'
  if (isForOne) return 'run'
  if (collecting.includes(action)) return !selecting || selecting === action ? 'select' : 'refuse'
  return action === 'resell' || action === 'swap' ? 'run' : undefined
}
