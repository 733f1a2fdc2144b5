import {useState, type ReactElement} from 'react'
import {StyleSheet, View} from 'react-native'

import type {Echo} from '@/lib/socket'
import {Button} from '@/ui/forms/Button'
import {bellDrawing} from '@/ui/icons/drawings'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {PagedList} from '@/ui/lists/PagedList'
import {space} from '@/ui/theme/themed'
import {hasMore} from '../hasMore'
import {RowsSkeleton} from '../RowsSkeleton'
import {ActivityRow} from './ActivityRow'
import {EditBar} from './EditBar'
import {Groups} from './Groups'
import {useActivities} from './useActivities'

const styles = StyleSheet.create({
  page: {flex: 1, paddingTop: 10},
  edit: {alignSelf: 'flex-end', paddingHorizontal: space.page, marginBottom: space.m},
  skeleton: {paddingHorizontal: space.page},
})
const skeleton = (numRows: number) => (
  <View style={styles.skeleton}>
    <RowsSkeleton numRows={numRows} />
  </View>
)
const nothing = (
  <EmptyListPlaceholder
    icon={bellDrawing}
    iconAsLast
    height={125}
    title="No Notifications"
    description="You are up to date"
  />
)

/** What the user was told, by groups. Several can be read or removed at once. */
export function Activities({footer, echo}: {footer: ReactElement; echo?: Echo}) {
  const {list, group, setGroup, isBusy, open, press, act, remove, readMany, removeMany} = useActivities(echo)
  /** Only while one chooses. */
  const [chosen, setChosen] = useState<readonly number[]>()
  const stop = () => setChosen(undefined)
  const finish = async (isDone: Promise<boolean>) => {
    if (await isDone) stop()
  }
  const toggle = (id: number) =>
    setChosen((now = []) => (now.includes(id) ? now.filter(one => one !== id) : [...now, id]))

  return (
    <View style={styles.page}>
      <Button
        kind="quiet"
        title={chosen ? 'Cancel' : 'Edit'}
        style={styles.edit}
        onPress={() => setChosen(chosen ? undefined : [])}
      />
      <Groups
        chosen={group}
        onChoose={id => {
          setGroup(id)
          stop()
        }}
      />
      <PagedList
        // Another group begins at its top.
        key={group}
        list={list}
        extraData={chosen}
        // The next page is there before its rows are wanted: they come one by one, not all in one frame.
        onEndReachedThreshold={2}
        renderItem={({item}) => (
          <ActivityRow
            key={item.id}
            activity={item}
            isChosen={chosen?.includes(item.id)}
            onPress={() => (chosen ? toggle(item.id) : void open(item))}
            onButton={() => void press(item)}
            onAction={address => void act(item.id, address)}
            onRemove={() => void remove(item.id)}
          />
        )}
        skeleton={skeleton(10)}
        nextSkeleton={skeleton(5)}
        empty={nothing}
        footer={hasMore(list) ? skeleton(5) : <View style={styles.skeleton}>{footer}</View>}
        contentContainerStyle={{paddingBottom: 20}}
      />
      {chosen && (
        <EditBar
          count={chosen.length}
          disabled={isBusy}
          onRead={() => void finish(readMany(chosen))}
          onReadAll={() => void finish(readMany())}
          onRemove={() => void finish(removeMany(chosen))}
        />
      )}
    </View>
  )
}
