import {Fragment} from 'react'
import {View} from 'react-native'

import type {GuideLinkItem} from '@/api/records/guide'
import {ChevronDownIcon} from '@/ui/icons/ChevronDownIcon'
import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {Text} from '@/ui/Text'
import {size, space, themed} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {Touchable} from '@/ui/Touchable'

type Props = {
  items: readonly GuideLinkItem[]
  /** The title of the group whose entries show. */
  openGroup?: string
  onPress: (item: GuideLinkItem) => void
}

const useStyles = themed(theme => ({
  list: {paddingHorizontal: space.page},
  row: {
    minHeight: size.row,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderBottomColor,
  },
  child: {paddingLeft: 20},
  title: {flex: 1},
}))

/** Lines of text; a group shows its own below it. */
export function MenuList({items, openGroup, onPress}: Props) {
  const styles = useStyles()
  const {themeMainFontColor} = useTheme()
  const row = (item: GuideLinkItem, isChild: boolean) => {
    const isGroup = !!item.children?.length
    const isOpen = isGroup && item.title === openGroup
    const Chevron = isOpen ? ChevronDownIcon : ChevronRightIcon
    return (
      <Touchable
        style={[styles.row, isChild && styles.child]}
        aria-expanded={isGroup ? isOpen : undefined}
        onPress={() => onPress(item)}
      >
        <Text type="bigName" font="ClashDisplayVariableMedium" style={styles.title}>
          {item.title}
        </Text>
        <Chevron size={size.chevron} color={themeMainFontColor} />
      </Touchable>
    )
  }
  return (
    <View style={styles.list}>
      {items.map(item => (
        <Fragment key={item.id}>
          {row(item, false)}
          {item.title === openGroup &&
            item.children?.map(child => <Fragment key={child.id}>{row(child, true)}</Fragment>)}
        </Fragment>
      ))}
    </View>
  )
}
