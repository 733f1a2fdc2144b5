import type {ReactNode} from 'react'

import {Screen} from '../frame/Screen'
import {Overlay} from './Overlay'

type Props = {
  /** In English. */
  title?: string
  onClose: () => void
  children: ReactNode
}

/** Holds another maker's page, such as its sign-in. Questions lie below: one of them may have led here. */
export const ProviderPage = ({title, onClose, children}: Props) => (
  <Overlay order={1_000_001} isModal onDismiss={onClose}>
    <Screen title={title} onBack={onClose}>
      {children}
    </Screen>
  </Overlay>
)
