import {createContext, useContext} from 'react'

import type {HomeOption} from '@/api/records/home'
import type {CardHost} from '@/features/wall/host'

export type ChosenOption = Pick<HomeOption, 'block_type_name' | 'color'> & {title?: string}

/** What the second dashboard does for its blocks. */
type Dashboard = {
  /** The items that were loaded apart from the blocks, by the type of the block that shows them. */
  lists: Record<string, readonly unknown[]>
  /** The chosen option's place in the carousel; none while all blocks show. */
  chosen?: number
  /** Its colour. */
  color?: string
  choose: (place: number, option: ChosenOption) => void
  /** Goes to what the member no longer wants. */
  showUnwanted: () => void
  showTop: () => void
  findFriends: () => void
  loadMoreFriends: () => void
  /** Loads the favourite brands again, after one was chosen or dropped. */
  reloadBrands: () => void
  /** The sheets that the cards of all galleries share. */
  sheets: Pick<CardHost, 'openThreeDots' | 'sendToMember'>
}

const Context = createContext<Dashboard | undefined>(undefined)
export const DashboardProvider = Context.Provider

export const useDashboard = () => {
  const dashboard = useContext(Context)
  if (!dashboard) throw new Error('This block needs the dashboard around it.')
  return dashboard
}
