import {door} from '@/ui/door'
import {Spinner} from '@/ui/frame/Spinner'
import {StartLogo} from '@/ui/frame/StartLogo'

/** The screens come as two scripts: what people see first, and all others, which load while they look at it. */
export const firstScreens = door(() => import('./firstScreens'), <StartLogo />)
export const otherScreens = door(() => import('./otherScreens'), <Spinner style={{flex: 1}} />)
