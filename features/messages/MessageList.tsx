import {useEffect, useRef, type ReactElement, type ReactNode} from 'react'
import {FlatList, StyleSheet, View} from 'react-native'

import {timeAgo} from '@/lib/dates'
import type {ShownList} from '@/ui/lists/shownList'
import {usePull} from '@/ui/lists/usePull'
import {useRows} from '@/ui/lists/useRows'
import {space} from '@/ui/theme/themed'
import {ChatMessagesSkeleton} from './ChatMessagesSkeleton'
import {MessageRow} from './list/MessageRow'
import {placeOf, type AnyMessage, type ChatKind} from './list/placing'

type Props<T> = {
  /** The newest comes first. */
  list: ShownList<T>
  kind: ChatKind
  isOwn: (message: T) => boolean
  /** What to say when nobody has said anything. */
  empty: string | ReactElement
  /** Stands above the oldest message. */
  head?: ReactNode
  /** Draws what a message carries besides text and photos. */
  above?: (message: T) => ReactNode
  /** The picture of a message's author, where it doesn't come along. */
  avatarOf?: (message: T) => string | null | undefined
  /** Opens what can be done with a message of one's own. */
  onHold?(message: T): void
}

const styles = StyleSheet.create({list: {flex: 1}, rows: {paddingVertical: space.m}})

// Who reads older messages keeps their place when a new one comes in; who reads the newest follows it.
const keepPlace = {minIndexForVisible: 0, autoscrollToTopThreshold: 40}

/** A conversation: the newest message stands below, and older ones load as one scrolls up. It begins at its own end, so it stands on its head. */
export function MessageList<T extends AnyMessage>({list, kind, isOwn, head, above, empty, ...more}: Props<T>) {
  const {avatarOf, onHold} = more
  const view = useRef<FlatList<T>>(null)
  const {ListEmptyComponent, ListFooterComponent, data, ...rows} = useRows<T>({
    list,
    empty,
    skeleton: <ChatMessagesSkeleton numRows={5} />,
    nextSkeleton: <ChatMessagesSkeleton numRows={2} />,
    contentContainerStyle: styles.rows,
    onEndReachedThreshold: 0.5,
  })

  const refreshControl = usePull(list.isRefreshing, list.startOver ?? list.refresh)

  // The list draws all its rows again at each step of a scroll, and dates take time.
  const places = data.map((_, at) => placeOf(data, at, kind))
  const [newest] = data
  const saidHere = newest && isOwn(newest) ? newest.id : undefined
  useEffect(() => {
    if (saidHere !== undefined) view.current?.scrollToOffset({offset: 0, animated: true})
  }, [saidHere])

  return (
    <FlatList
      ref={view}
      {...rows}
      refreshControl={refreshControl}
      inverted
      // Few rows at once, and few screens of them, or older messages come with late frames.
      maxToRenderPerBatch={4}
      windowSize={11}
      style={styles.list}
      data={data}
      maintainVisibleContentPosition={keepPlace}
      // Turned round by the list, which only a plain view lets it do.
      ListEmptyComponent={<View>{ListEmptyComponent}</View>}
      ListFooterComponent={
        <>
          {!list.isLoading && head}
          {ListFooterComponent}
        </>
      }
      renderItem={({item, index}) => {
        const place = places[index]!
        return (
          <MessageRow
            key={item.id}
            {...place}
            message={item}
            time={place.showsTime ? timeAgo(item.created_at) : undefined}
            kind={kind}
            isOwn={isOwn(item)}
            card={above?.(item)}
            avatar={avatarOf?.(item)}
            onHold={isOwn(item) && !item.swap_request_item ? onHold : undefined}
          />
        )
      }}
    />
  )
}
