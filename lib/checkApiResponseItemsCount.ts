import {report} from '@/platform/crash'

/** An empty list is allowed, yet on these pages it mostly means that something is wrong. */
export const checkApiResponseItemsCount = (items?: readonly unknown[] | null) => {
  if (items?.length !== 0) return
  console.log('no items')
  report('No items.')
}
