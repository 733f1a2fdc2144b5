import {useContext, type ReactElement} from 'react'
import {FlatList, StyleSheet, View} from 'react-native'

import type {UserRow as User} from '@/api/records/people'
import {IconButton} from '@/ui/forms/IconButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {ScrollParts} from '@/ui/lists/ScrollParts'
import {Text} from '@/ui/Text'
import {UserRow} from './UserRow'

export type UserListProps = {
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

const styles = StyleSheet.create({
  count: {alignItems: 'center'},
  word: {fontSize: 8, lineHeight: 11},
  remove: {marginLeft: -12, marginRight: -10},
})

/** Members to open, or to choose one of. */
export function UserList({searchResults, handleUserProfileRedirect, ...props}: UserListProps) {
  const translate = useTranslate()
  const List = useContext(ScrollParts)?.FlatList ?? FlatList
  const {showRadio, currentSelectedUsername, handleHistoryRemove} = props
  const row = (user: User) => (
    <UserRow
      user={user}
      isChosen={showRadio ? user.username === currentSelectedUsername : undefined}
      onPress={() => handleUserProfileRedirect(user.username)}
    >
      {!showRadio && (
        <>
          <View style={styles.count}>
            <Text type="note">{user.wardrobe ?? 0}</Text>
            <Text type="tag" style={styles.word}>
              {translate('Wardrobe')}
            </Text>
          </View>
          {handleHistoryRemove && (
            <IconButton
              label="Remove"
              of={user.username}
              style={styles.remove}
              onPress={() => handleHistoryRemove(user.username)}
            >
              <CloseIcon size={20} />
            </IconButton>
          )}
        </>
      )}
    </UserRow>
  )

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
