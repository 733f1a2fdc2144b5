import {View} from 'react-native'

import type {Review} from '@/api/records/orders'
import {formatTimeAgo} from '@/lib/dates'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {reviewDrawing} from '@/ui/icons/drawings'
import {Avatar} from '@/ui/images/Avatar'
import {imageConstants} from '@/ui/images/imageConstants'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {PagedList} from '@/ui/lists/PagedList'
import type {ShownList} from '@/ui/lists/shownList'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {list: ShownList<Review>; handleUserProfileRedirect: (username: string) => void}

const useStyles = themed(theme => ({
  list: {paddingTop: space.m, paddingHorizontal: space.page, paddingBottom: space.xl},
  review: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: space.m,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderBottomColor,
  },
  words: {flex: 1, gap: space.s},
}))

/** What members have written about somebody. */
export function ReviewsResults({list, handleUserProfileRedirect}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <PagedList
      list={list}
      // One person may have written twice.
      keyExtractor={(review, at) => String(review.id ?? at)}
      renderItem={({item}) => (
        <View style={styles.review}>
          <Touchable aria-label={`@${item.username}`} onPress={() => handleUserProfileRedirect(item.username)}>
            <Avatar url={item.avatar || imageConstants.noPicture} place="row" />
          </Touchable>
          <View style={styles.words}>
            <Touchable hitSlop={12} onPress={() => handleUserProfileRedirect(item.username)}>
              <Text type="row">{`@${item.username}`}</Text>
            </Touchable>
            <Text type="note" tone="secondary">
              {item.comment}
            </Text>
          </View>
          <Text type="note" tone="secondary">
            {formatTimeAgo(item.created_at, translate)}
          </Text>
        </View>
      )}
      empty={<EmptyListPlaceholder icon={reviewDrawing} height={105} title="No reviews yet" />}
      contentContainerStyle={styles.list}
    />
  )
}
