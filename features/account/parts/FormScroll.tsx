import type {ReactNode, Ref} from 'react'
import {KeyboardAvoidingView, ScrollView, StyleSheet} from 'react-native'

import {appPlatform} from '@/platform/device'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  all: {flex: 1},
  content: {paddingHorizontal: space.page, paddingTop: space.l, paddingBottom: space.xl},
})

/** A page of fields, which the keyboard doesn't cover. */
export const FormScroll = ({ref, children}: {ref?: Ref<ScrollView>; children: ReactNode}) => (
  <KeyboardAvoidingView style={styles.all} behavior="padding" enabled={appPlatform === 'android'}>
    <ScrollView
      ref={ref}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      showsVerticalScrollIndicator={false}
    >
      {children}
    </ScrollView>
  </KeyboardAvoidingView>
)
