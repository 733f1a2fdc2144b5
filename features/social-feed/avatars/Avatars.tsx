import {useEffect, useEffectEvent, useState, type ReactNode} from 'react'
import {FlatList, Keyboard, StyleSheet, View} from 'react-native'

import type {Id} from '@/api/route'
import {inPages} from '@/lib/inPages'
import {useChanged} from '@/lib/useChanged'
import {DismissKeyboard} from '@/ui/frame/DismissKeyboard'
import {useAppSize} from '@/ui/frame/useAppSize'
import {Html} from '@/ui/Html'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Carousel} from '@/ui/lists/Carousel'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {AvatarItem, type AvatarPress} from './AvatarItem'
import {AvatarItemSkeleton, AvatarsSkeleton} from './AvatarsSkeleton'
import type {AvatarEntry} from './label'

type Props = {
  /** Without any, placeholders stand in. */
  items?: readonly AvatarEntry[]
  onPress?: AvatarPress
  header?: string
  /** May have marks in it. */
  description?: string
  leftElement?: ReactNode
  /** With it a press marks nothing. */
  rightElement?: ReactNode
  /** One row that scrolls, in place of pages of six. */
  flatList?: boolean
  onEndReached?: () => void
  showLoadingSkeleton?: boolean
  /** Takes the mark away each time it turns true. */
  reset?: boolean
  afterReset?: () => void
  /** A press marks nothing. */
  disableActiveOpacity?: boolean
  /** The entry by which the host filters. */
  activeFilterAvatarId?: Id
  /** "second life" has short titles. */
  screen?: string
  /** Another one leads back to the first page. */
  id?: Id
}

const perPage = 6
const styles = StyleSheet.create({
  box: {gap: space.m},
  texts: {gap: space.s, paddingHorizontal: space.page},
  title: {fontSize: 21, lineHeight: 26, textTransform: 'uppercase'},
  sides: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: space.page},
  rightAlone: {justifyContent: 'flex-end'},
  page: {flexDirection: 'row', gap: 8, paddingHorizontal: space.page},
})
const small = {fontSize: 11, lineHeight: 16, textAlign: 'justify'} as const

/** Round pictures to choose from, in pages of six or in one row. */
export function Avatars({items = [], header, description, leftElement, rightElement, ...props}: Props) {
  const {activeFilterAvatarId, reset = false, id, screen, onPress} = props
  const translate = useTranslate()
  const width = (useAppSize().width - 2 * space.page) / perPage - 10
  const [activeId, setActiveId] = useState<Id>()
  const [shownFor, setShownFor] = useState(id)
  if (id && id !== shownFor) setShownFor(id)
  useChanged(reset, () => {
    if (reset) setActiveId(undefined)
  })
  const tell = useEffectEvent(() => props.afterReset?.())
  useEffect(() => {
    if (reset) tell()
  }, [reset])

  if (!items.length) return <AvatarsSkeleton width={width} />
  const avatar = (item: AvatarEntry, at: number) => (
    <AvatarItem
      key={item.id ?? at}
      item={item}
      width={width}
      activeId={activeFilterAvatarId ?? activeId}
      isFilter={activeFilterAvatarId !== undefined}
      screen={screen}
      onActive={rightElement || props.disableActiveOpacity ? undefined : setActiveId}
      onPress={onPress}
    />
  )
  return (
    <DismissKeyboard>
      <View style={styles.box}>
        {!!(header || description) && (
          <View style={styles.texts}>
            {!!header && (
              <Text type="heading" style={styles.title}>
                {translate(header)}
              </Text>
            )}
            {!!description && <Html html={`<div>${translate(description)}</div>`} style={small} />}
          </View>
        )}
        {!!(leftElement || rightElement) && (
          <View style={[styles.sides, !leftElement && styles.rightAlone]}>
            {leftElement}
            {rightElement}
          </View>
        )}
        {props.flatList ? (
          <FlatList
            horizontal
            data={items}
            keyExtractor={(item, at) => String(item.id ?? at)}
            renderItem={({item, index}) => avatar(item, index)}
            showsHorizontalScrollIndicator={false}
            onScrollBeginDrag={Keyboard.dismiss}
            onEndReached={props.onEndReached}
            ListFooterComponent={props.showLoadingSkeleton ? <AvatarItemSkeleton width={width} /> : undefined}
            contentContainerStyle={styles.page}
          />
        ) : (
          <Carousel
            key={shownFor}
            data={inPages(items, perPage)}
            dots="below"
            onSnapToItem={Keyboard.dismiss}
            renderItem={page => <View style={styles.page}>{page.map(avatar)}</View>}
          />
        )}
      </View>
    </DismissKeyboard>
  )
}
