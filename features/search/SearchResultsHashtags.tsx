import type {ReactElement} from 'react'
import {StyleSheet, View} from 'react-native'

import type {Id} from '@/api/route'
import {PagedList} from '@/ui/lists/PagedList'
import type {ShownList} from '@/ui/lists/shownList'
import {Text} from '@/ui/Text'
import {avatarSize, size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Hashtag = {id: Id; name: string; uses: number}

type Props = {
  searchResults: ShownList<Hashtag>
  /** Gets the name of the hashtag that was chosen. */
  handleUserProfileRedirect: (name: string) => void
  listHeaderComponent?: ReactElement
  listFooterComponent?: ReactElement
  listEmptyComponent?: ReactElement
}

const useStyles = themed(theme => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: space.s},
  badge: {
    width: avatarSize.post,
    height: avatarSize.post,
    borderRadius: avatarSize.post / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderBottomColor,
  },
}))
const styles = StyleSheet.create({text: {flex: 1, minHeight: size.touch, justifyContent: 'center'}})

/** Hashtags that a search has found, and how often they are used. */
export function SearchResultsHashtags({searchResults, handleUserProfileRedirect, ...parts}: Props) {
  const themedStyles = useStyles()
  return (
    <PagedList
      list={searchResults}
      renderItem={({item: {name, uses}}) => (
        <View style={themedStyles.row}>
          <View style={themedStyles.badge} aria-hidden>
            <Text type="heading">#</Text>
          </View>
          <Touchable style={styles.text} onPress={() => handleUserProfileRedirect(name)}>
            <Text type="row">{name}</Text>
            <Text type="note" tone="secondary">{`${uses} uses`}</Text>
          </Touchable>
        </View>
      )}
      header={parts.listHeaderComponent}
      footer={parts.listFooterComponent}
      empty={parts.listEmptyComponent ?? 'No results found'}
    />
  )
}
