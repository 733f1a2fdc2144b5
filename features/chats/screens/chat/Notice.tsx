import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {space} from '@/ui/theme/themed'
import {bubbleColor} from '../../list/bubble'

const styles = StyleSheet.create({
  box: {
    gap: space.m,
    marginHorizontal: space.page,
    marginVertical: space.s,
    padding: 15,
    borderRadius: 10,
    backgroundColor: bubbleColor,
  },
})

/** How things stand, above the field. */
export const Notice = ({children}: {children: ReactNode}) => <View style={styles.box}>{children}</View>
