import {door} from '@/ui/door'
import {Spinner} from '@/ui/frame/Spinner'

/** The cameras' libraries are big: this door keeps them out of the start-up script. */
const cameras = door(() => import('./cameras'), <Spinner style={{flex: 1}} />)

/** The app's own camera, for photos and clips. */
export const InAppCamera = cameras.component(module => module.CameraComponent)

/** The same for clips alone. */
export const ClipCamera = cameras.component(module => module.VideoCamera)
