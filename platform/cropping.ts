export type CropFrame = 'original' | 'square' | 'circle'
type Size = {width: number; height: number}
/** The part of a picture to keep, in its own pixels. */
export type Area = Size & {originX: number; originY: number}
export type CropTask = Size & {uri: string; frame: CropFrame; title?: string; place: string}

type Cropper = (task: CropTask) => Promise<Area | undefined>

let cropper: Cropper = async ({width, height}) => ({originX: 0, originY: 0, width, height})

/** The crop screen enters itself here. */
export const setCropper = (crop: Cropper) => {
  cropper = crop
}
/** Lets the user choose a part of the picture; nothing when they don't want the picture after all. */
export const askForArea = (task: CropTask) => cropper(task)
