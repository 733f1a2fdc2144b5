import type {CanvasPicture, CanvasProps} from './captureCanvas'
import type {LocalFile} from './files'

export type {CanvasPicture, CanvasProps}

const density = 2

const loaded = (path: string) =>
  new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image()
    // Else a picture from another address would lock the canvas.
    image.crossOrigin = 'anonymous'
    image.addEventListener('load', () => resolve(image))
    image.addEventListener('error', () => reject(new Error(`This picture cannot be drawn: ${path}`)))
    image.src = path
  })

/** The canvas as a picture. Browsers can't take one of what they show, so it is drawn again. */
export const captureCanvas = async (props: CanvasProps): Promise<LocalFile> => {
  const {width, height, ground, pictures, pictureWidth, frameWidth} = props
  const images = await Promise.all(pictures.map(({path}) => loaded(path)))
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(width * density)
  canvas.height = Math.round(height * density)
  // Reading it back from the graphics card would take seconds on some machines.
  const context = canvas.getContext('2d', {willReadFrequently: true})!
  context.scale(density, density)
  context.fillStyle = ground
  context.fillRect(0, 0, width, height)
  for (const [at, {top, left, scale, degrees}] of pictures.entries()) {
    const image = images[at]!
    const pictureHeight = (pictureWidth * image.naturalHeight) / image.naturalWidth
    context.save()
    context.translate(left + frameWidth + pictureWidth / 2, top + frameWidth + pictureHeight / 2)
    context.rotate((degrees * Math.PI) / 180)
    context.scale(scale, scale)
    context.drawImage(image, -pictureWidth / 2, -pictureHeight / 2, pictureWidth, pictureHeight)
    context.restore()
  }
  return {uri: canvas.toDataURL('image/png'), name: 'outfit.png', type: 'image/png'}
}
