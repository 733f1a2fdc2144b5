import type {Ref} from 'react'
import type {SharedValue} from 'react-native-reanimated'

export type CameraPosition = 'back' | 'front'
export type Flash = 'on' | 'off'

/** What a camera of the device can do. */
export type CameraDevice = {
  id: string
  position: CameraPosition
  hasFlash: boolean
  minZoom: number
  maxZoom: number
  canFocus: boolean
  canBoostLowLight: boolean
  /** It reaches 60 pictures a second. */
  isFast: boolean
  hasPhotoHdr: boolean
  hasVideoHdr: boolean
}

export type CameraHandle = {
  /** Gives the path of the photo. */
  takePhoto: (flash: Flash) => Promise<string>
  /** Gives the path of the clip once it has been stopped. */
  record: (flash: Flash) => Promise<string>
  stop: () => Promise<void>
  focus: (point: {x: number; y: number}) => Promise<void>
}

export type CameraBoxProps = {
  ref: Ref<CameraHandle>
  device: CameraDevice
  isActive: boolean
  takesPhotos: boolean
  takesClips: boolean
  hasSound: boolean
  /** The most that the device has, in place of what suits a wardrobe. */
  isLarge?: boolean
  fps: number
  hdr: boolean
  boostsLowLight: boolean
  zoom: SharedValue<number>
  onInitialized: () => void
}

/** "granted", "denied", or why it can't be asked for. */
export type Permissions = {camera: string; microphone: string}
