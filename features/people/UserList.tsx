import {useContext, type ReactElement} from 'react'
import {FlatList, View} from 'react-native'

import type {UserRow as User} from '@/api/records/people'
import {ScrollParts} from '@/ui/lists/ScrollParts'
import {MemberRow} from './MemberRow'
import {UserRow} from './UserRow'

type UserListProps = {
  searchResults: readonly User[]
  handleUserProfileRedirect: (username: string) => void
  handleLoadMoreItems?: () => void
  handleHistoryRemove?: (username: string) => void
  /** One of them is chosen. */
  showRadio?: boolean
  currentSelectedUsername?: string
  /** The list stands inside another one. */
  disableScroll?: boolean
  listHeaderComponent?: ReactElement
  listFooterComponent?: ReactElement
  listEmptyComponent?: ReactElement
}

/** Members to open, or to choose one of. */
export function UserList({searchResults, handleUserProfileRedirect, ...props}: UserListProps) {
  const List = useContext(ScrollParts)?.FlatList ?? FlatList
  const {showRadio, currentSelectedUsername, handleHistoryRemove} = props
  const row = (user: User) => {
    const press = () => handleUserProfileRedirect(user.username)
    if (showRadio) return <UserRow user={user} isChosen={user.username === currentSelectedUsername} onPress={press} />
    return (
      <MemberRow
        user={user}
        onPress={press}
        onRemove={handleHistoryRemove && (() => handleHistoryRemove(user.username))}
      />
    )
  }

  if (props.disableScroll)
    return (
      <View role={showRadio ? 'radiogroup' : undefined}>
        {props.listHeaderComponent}
        {searchResults.length
          ? searchResults.map(user => <View key={user.username}>{row(user)}</View>)
          : props.listEmptyComponent}
        {props.listFooterComponent}
      </View>
    )
  return (
    <List
      data={searchResults}
      keyExtractor={({username}) => username}
      renderItem={({item}) => row(item)}
      extraData={currentSelectedUsername}
      onEndReached={props.handleLoadMoreItems}
      ListHeaderComponent={props.listHeaderComponent}
      ListFooterComponent={props.listFooterComponent}
      ListEmptyComponent={props.listEmptyComponent}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    />
  )
}
