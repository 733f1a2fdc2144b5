import {useFresh} from '@/api/useFresh'
import type {ShownList} from './shownList'

/**
 * Keeps a list fresh that the server composes, such as a feed. Each answer may have another order, so it loads again only
 * after a change of what it shows.
 */
export const useComposed = ({isLoading, isRefreshing, hasFailed, refresh}: ShownList<unknown>) =>
  useFresh({isAsked: isLoading || isRefreshing, hasFailed, refresh, isComposed: true})
