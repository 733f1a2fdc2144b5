import {useState} from 'react'
import {FlatList, StyleSheet, View} from 'react-native'

import {useServer} from '@/api/useServer'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {hangerDrawing} from '@/ui/icons/drawings'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {ListSelectedItems} from '@/ui/lists/ListSelectedItems'
import {useIsStillHere} from '@/ui/navigate'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {CustomTabView} from '@/ui/tabs/CustomTabView'
import {space} from '@/ui/theme/themed'
import {pickedOf} from './finds'
import {FindTile} from './FindTile'
import type {FindsOfVisit, FindsTab} from './useFinds'

type ContentProps = {
  /** The one to begin with. */
  tab: FindsTab
  finds: FindsOfVisit
  onOpen: (url: string) => void
  onClose: () => void
}

const styles = StyleSheet.create({
  all: {flex: 1, paddingTop: space.m},
  // The bar of what is picked lies over the end of the list.
  list: {paddingTop: space.m, paddingBottom: 160},
  clear: {alignSelf: 'center', marginBottom: space.m},
})

const tabs = [
  {key: 'cart', title: 'Cart'},
  {key: 'history', title: 'History'},
] as const

function Content({tab, finds, onOpen, onClose}: ContentProps) {
  const translate = useTranslate()
  const isStillHere = useIsStillHere()
  const {once} = useServer()
  const [index, setIndex] = useState(tab === 'cart' ? 0 : 1)
  const shown = tabs[index]!.key
  const count = pickedOf(finds.lists[shown]).length

  const bringHome = async () => {
    if ((await finds.bringHome(shown)) && isStillHere()) onClose()
  }
  const renderScene = ({key}: {key: FindsTab}) => (
    <FlatList
      data={finds.lists[key]}
      numColumns={3}
      keyExtractor={({id}) => id}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        key === 'history' && finds.lists.history.length ? (
          <Button kind="smallSecond" title="Clear history" style={styles.clear} onPress={finds.clearHistory} />
        ) : null
      }
      ListEmptyComponent={
        <EmptyListPlaceholder
          icon={hangerDrawing}
          height={125}
          title="Shop history is empty"
          btnText="Start Shopping"
          btnCustomStyles={{width: 175}}
          onClick={onClose}
        />
      }
      renderItem={({item}) => <FindTile find={item} onOpen={onOpen} onToggle={() => finds.toggle(key, item.id)} />}
    />
  )
  return (
    <View style={styles.all}>
      <CustomTabView
        routes={tabs.map(({key, title}) => ({key, title: translate(title)}))}
        index={index}
        setIndex={setIndex}
        renderScene={renderScene}
      />
      {!!count && (
        <ListSelectedItems
          isBrowser
          itemsCount={count}
          actionName={translate('Add to wardrobe')}
          handleSubmit={() => once(bringHome)}
          handleCancel={() => finds.putBack(shown)}
        />
      )}
    </View>
  )
}

type Props = Pick<ContentProps, 'finds' | 'onClose'> & {
  /** Goes to a page, once the sheet is gone. */
  go: (url: string) => void
  /** The sheet is open while there is one. */
  tab?: FindsTab
}

/** The latest basket and the products seen in a shop, to go back to or to take over into the wardrobe. */
export function FindsSheet({tab, finds, go, onClose}: Props) {
  const [next, setNext] = useState<string>()
  const closed = () => {
    onClose()
    setNext(undefined)
    if (next) go(next)
  }
  const open = (url: string) => {
    setNext(url)
    onClose()
  }
  return (
    <BottomSheet label="Browsing History" isOpen={!!tab} onClose={closed} height={500} dragBy="handle">
      {tab && <Content tab={tab} finds={finds} onOpen={open} onClose={onClose} />}
    </BottomSheet>
  )
}
