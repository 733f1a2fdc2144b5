import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import type {StoryRecord} from '@/api/records/guide'
import {useChanged} from '@/lib/useChanged'
import {Overlay} from '@/ui/overlay/Overlay'
import {CubeNavigationHorizontal} from './CubeNavigationHorizontal'
import {StoryListItem} from './StoryListItem'

type Props = {
  story: readonly StoryRecord[]
  openStory: boolean
  /** How long a picture without a time of its own shows, in seconds. */
  duration?: number
  /** Comes once, with the record on show or, after the last story, with the last one. */
  onClose: (record: StoryRecord) => void
}

export const storiesOf = ({files, images}: StoryRecord) => files ?? images ?? []

/** Plays stories as large as the screen, those of each record on a page of their own. */
export function Story({story, openStory, duration = 10, onClose}: Props) {
  const begin = () => (openStory ? story.filter(record => storiesOf(record).length) : [])
  // What comes later doesn't change what plays.
  const [records, setRecords] = useState(begin)
  const [page, setPage] = useState(0)
  useChanged(openStory, () => {
    setRecords(begin())
    setPage(0)
  })
  if (!records.length) return null

  const close = (record: StoryRecord) => {
    setRecords([])
    onClose(record)
  }
  return (
    <Overlay isModal onDismiss={() => close(records[page]!)}>
      <View style={StyleSheet.absoluteFill}>
        <CubeNavigationHorizontal callBackAfterSwipe={setPage}>
          {records.map((record, at) => (
            <StoryListItem
              key={at}
              stories={storiesOf(record)}
              duration={duration * 1000}
              index={at}
              currentPage={page}
              onClosePress={() => close(record)}
              onFinish={() => close(records.at(-1)!)}
            />
          ))}
        </CubeNavigationHorizontal>
      </View>
    </Overlay>
  )
}
