import {Screen} from '@/ui/frame/Screen'
import type {ScreenProps} from '@/ui/screen'

/** Any screen: it shows the name of its route, and a way back. */
export const NamedScreen = ({route}: ScreenProps) => <Screen title={route.name} />
