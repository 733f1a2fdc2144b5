import {InAppCamera} from '@/features/add-items/camera/InAppCamera'

/** For developers: the app's own camera by itself. What it takes goes into the wardrobe. */
export const RecordVideoTest = () => <InAppCamera />
