import {useRef, type ReactElement, type ReactNode, type RefObject} from 'react'
import {StyleSheet, View, type FlatList} from 'react-native'

import {ScrollPage} from '@/ui/lists/ScrollPage'
import {KeptPages} from '@/ui/tabs/KeptPages'
import {TabBar} from '@/ui/tabs/TabBar'
import {space} from '@/ui/theme/themed'

type Props<Key extends string> = {
  header: ReactElement
  tabs: readonly {key: Key; title: string}[]
  shown: Key
  onShow: (key: Key) => void
  pageRef: RefObject<FlatList<null> | null>
  /** The second argument scrolls what stands under the tab into view. */
  renderTab: (key: Key, reveal: () => void) => ReactNode
}

const styles = StyleSheet.create({bar: {marginHorizontal: space.page, marginBottom: space.l}})

/** Somebody's profile: its head, its tabs and the list of one of them scroll together. */
export function ProfilePage<Key extends string>({header, tabs, shown, onShow, pageRef, renderTab}: Props<Key>) {
  const offset = useRef(0)
  const barTop = useRef(0)

  const show = (at: number) => {
    // The next list begins below the tabs, however far the last one was scrolled.
    if (offset.current > barTop.current) pageRef.current?.scrollToOffset({offset: barTop.current, animated: false})
    onShow(tabs[at]!.key)
  }
  const reveal = () => pageRef.current?.scrollToOffset({offset: barTop.current, animated: true})
  return (
    <ScrollPage
      ref={pageRef}
      automaticallyAdjustKeyboardInsets
      scrollEventThrottle={16}
      onScroll={({nativeEvent}) => {
        offset.current = nativeEvent.contentOffset.y
      }}
    >
      <View
        onLayout={({nativeEvent}) => {
          barTop.current = nativeEvent.layout.height
        }}
      >
        {header}
      </View>
      <TabBar routes={tabs} index={tabs.findIndex(({key}) => key === shown)} onPress={show} style={styles.bar} />
      <KeptPages inPage shown={shown} renderPage={key => renderTab(key, reveal)} />
    </ScrollPage>
  )
}
