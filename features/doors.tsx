import {door} from '@/ui/door'
import {Spinner} from '@/ui/frame/Spinner'

const waiting = <Spinner style={{flex: 1}} />

/** The screens come as two scripts: what people see first, and all others, which load while they look at it. */
export const firstScreens = door(() => import('./firstScreens'), waiting)
export const otherScreens = door(() => import('./otherScreens'), waiting)
