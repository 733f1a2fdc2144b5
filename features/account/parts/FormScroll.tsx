import type {ReactNode, Ref} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  content: {paddingHorizontal: space.page, paddingTop: space.l, paddingBottom: space.xl},
})

/** A page of fields, which the keyboard doesn't cover. */
export const FormScroll = ({ref, children}: {ref?: Ref<ScrollView>; children: ReactNode}) => (
  <ScrollView
    ref={ref}
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
    automaticallyAdjustKeyboardInsets
    showsVerticalScrollIndicator={false}
  >
    {children}
  </ScrollView>
)
