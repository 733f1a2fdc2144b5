import {FlatList} from 'react-native'

import {deviceHeaders} from '@/api/headers'
import {useHttpClient} from '@/api/useHttpClient'
import {isOutfit} from '@/lib/isOutfit'
import {EmptyListPlaceholder} from '../../lists/EmptyListPlaceholder'
import {GridSkeleton} from '../../lists/GridSkeleton'
import {usePagedList} from '../../lists/usePagedList'
import {useWardrobeHelpers} from '../../social/useWardrobeHelpers'
import {SingleStylingItem} from '../../stylings/SingleStylingItem'
import {LoadFailure} from './LoadFailure'

const perPage = 10

/** The boards that somebody lets others see. */
export function ForeignBoards({username}: {username?: string}) {
  const {sendRequest, apiRoutes} = useHttpClient({silent: true})
  const {likeHandler} = useWardrobeHelpers('stylings')
  const {list, load, loadMore, hasMore} = usePagedList(
    page =>
      sendRequest(apiRoutes.getStylings(page, perPage, {username}), 'GET', null, null, deviceHeaders(), false, false),
    username,
  )
  return (
    <FlatList
      data={list.items.filter(one => !isOutfit(one))}
      keyExtractor={({id}) => String(id)}
      renderItem={({item}) => <SingleStylingItem board={item} onLike={id => likeHandler(id, 'Boards')} />}
      onEndReachedThreshold={0.1}
      onEndReached={loadMore}
      ListEmptyComponent={
        list.error ? (
          <LoadFailure onRetry={() => load(1)} />
        ) : list.isLoading || hasMore ? (
          <GridSkeleton columns={3} rows={4} gap={4} radius={5} style={{padding: 20}} />
        ) : (
          <EmptyListPlaceholder title="No boards yet" />
        )
      }
    />
  )
}
