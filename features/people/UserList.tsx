import type {ReactElement} from 'react'

import type {UserRow} from '@/api/records/people'

export type UserListProps = {
  searchResults: UserRow[]
  handleUserProfileRedirect: (username: string) => void
  handleLoadMoreItems?: () => void
  handleHistoryRemove?: (username: string) => void
  showRadio?: boolean
  currentSelectedUsername?: string
  /** The list stands inside another one. */
  disableScroll?: boolean
  listHeaderComponent?: ReactElement
  listFooterComponent?: ReactElement
  listEmptyComponent?: ReactElement
}

export function UserList(_props: UserListProps) {
  return null
}
