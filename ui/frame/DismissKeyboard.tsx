import type {ReactNode} from 'react'
import {Keyboard, Pressable} from 'react-native'

/** A tap that nothing inside takes puts the on-screen keyboard away. */
export function DismissKeyboard({children}: {children: ReactNode}) {
  return (
    <Pressable accessible={false} tabIndex={-1} style={{cursor: 'auto'}} onPress={() => Keyboard.dismiss()}>
      {children}
    </Pressable>
  )
}
