import type {ReactNode} from 'react'
import {View} from 'react-native'

import {Text} from '../Text'
import {size, space, themed} from '../theme/themed'
import {Touchable} from '../Touchable'

type Props = {
  name?: string
  /** How much the list holds. */
  about: string
  /** Makes the name a button that opens the list. */
  onOpen?: () => void
  /** At the end of the name's line. */
  controls?: ReactNode
  /** A line of controls below. */
  foot?: ReactNode
  /** What the list holds. */
  children: ReactNode
}

const useStyles = themed(theme => ({
  card: {paddingVertical: space.l, gap: space.m, borderBottomWidth: 1, borderBottomColor: theme.borderBottomColor},
  head: {flexDirection: 'row', alignItems: 'center', gap: space.m, paddingHorizontal: space.page},
  name: {flexShrink: 1, minHeight: size.touch, justifyContent: 'center'},
  controls: {flexDirection: 'row', alignItems: 'center', gap: space.m, marginLeft: 'auto', marginRight: -10},
  // The icons themselves stand at the page's margin.
  foot: {flexDirection: 'row', alignItems: 'center', gap: space.m, paddingHorizontal: 10},
}))

/** One of several lists below each other, such as a board or a wishlist, with what is in it. */
export function EntryRow({name, about, onOpen, controls, foot, children}: Props) {
  const styles = useStyles()
  const texts = (
    <>
      <Text type="heading" numberOfLines={1}>
        {name}
      </Text>
      <Text type="note" tone="secondary">
        {about}
      </Text>
    </>
  )
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {onOpen ? (
          <Touchable style={styles.name} aria-label={`${name}, ${about}`} onPress={onOpen}>
            {texts}
          </Touchable>
        ) : (
          <View style={styles.name}>{texts}</View>
        )}
        <View style={styles.controls}>{controls}</View>
      </View>
      {children}
      {foot && <View style={styles.foot}>{foot}</View>}
    </View>
  )
}
