import type {RefObject} from 'react'
import type {View} from 'react-native'
import {captureRef} from 'react-native-view-shot'

import type {LocalFile} from './files'

/** What a layer shows, and how it lies: turned and scaled about its middle. */
export type CanvasPicture = {path: string; top: number; left: number; scale: number; degrees: number}
export type CanvasProps = {
  view: RefObject<View | null>
  width: number
  height: number
  ground: string
  /** From the lowest to the highest. */
  pictures: readonly CanvasPicture[]
  pictureWidth: number
  /** Of the frame around each picture, which counts for where its middle is. */
  frameWidth: number
  /** Whether each picture stands there, by its path. Those on their way are missing. */
  drawn: ReadonlyMap<string, boolean>
}

const nextFrame = () => new Promise(resolve => requestAnimationFrame(resolve))

/** The canvas as a picture, just as it stands on the screen. */
export const captureCanvas = async ({view, pictures, drawn}: CanvasProps): Promise<LocalFile> => {
  for (const {path} of pictures) {
    while (view.current && !drawn.has(path)) await nextFrame()
    if (drawn.get(path) === false) throw new Error(`This picture cannot be drawn: ${path}`)
  }
  // The frame around what was selected goes with the next one.
  await nextFrame()
  await nextFrame()
  const uri = await captureRef(view, {format: 'png', quality: 1, result: 'tmpfile'})
  return {uri, name: uri, type: 'image/png'}
}
