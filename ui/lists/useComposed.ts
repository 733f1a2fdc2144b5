import {useFresh} from '@/api/useFresh'
import type {ShownList} from './shownList'

/**
 * Keeps a list fresh that the server composes, such as a feed. Each answer may have another order, so it loads again only
 * after a change of what it shows. One of things for sale does so after a purchase alone.
 */
export const useComposed = (
  {isLoading, isRefreshing, hasFailed, refresh}: ShownList<unknown>,
  after: 'change' | 'purchase' = 'change',
) => useFresh({isAsked: isLoading || isRefreshing, hasFailed, refresh, after})
