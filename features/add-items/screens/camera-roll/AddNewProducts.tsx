import {Screen} from '@/ui/frame/Screen'
import {CameraRoll} from './CameraRoll'

/** Where adding an item begins: with photos and clips that the device has already. */
export const AddNewProducts = () => (
  <Screen title="Add Item">
    <CameraRoll />
  </Screen>
)
