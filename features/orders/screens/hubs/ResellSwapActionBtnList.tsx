import {StyleSheet, View} from 'react-native'

import type {Id} from '@/api/route'
import {useAppSize} from '@/ui/frame/useAppSize'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  // As white in every theme.
  bar: {
    flexDirection: 'row',
    minHeight: 40,
    marginHorizontal: space.page,
    marginVertical: 10,
    borderRadius: 40,
    backgroundColor: colors.white,
    boxShadow: '0 0 0 1px #DFDDD6',
  },
  pill: {margin: 4, alignItems: 'center', justifyContent: 'center', borderRadius: 40},
  active: {backgroundColor: colors.accent},
  activeName: {fontWeight: '600'},
})

const reach = {top: 6, bottom: 6}

type Props = {
  items: readonly {id: Id; name: string; action: () => void}[]
  activeStatusId: Id
}

/** The sections of a hub as pills. */
export function ResellSwapActionBtnList({items, activeStatusId}: Props) {
  const width = (useAppSize().width - 64) / 3
  return (
    <View style={styles.bar} role="tablist">
      {items.map(({id, name, action}) => {
        const isActive = id === activeStatusId
        return (
          <Touchable
            key={id}
            role="tab"
            aria-selected={isActive}
            hitSlop={reach}
            style={[styles.pill, {width}, isActive && styles.active]}
            onPress={action}
          >
            <Text type={isActive ? 'chip' : 'caption'} tone="ink" style={isActive && styles.activeName}>
              {name}
            </Text>
          </Touchable>
        )
      })}
    </View>
  )
}
