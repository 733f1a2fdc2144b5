import type {OutfitLayer} from '@/api/records/stylings'

/** A picture that comes onto the canvas. */
export type NewLayer = Pick<OutfitLayer, 'id' | 'path' | 'type' | 'image'>
export type Placement = OutfitLayer['styles']
type Layers = readonly OutfitLayer[]

const start: Placement = {position: 'absolute', top: 0, left: 0, transform: [{scale: 1}, {rotate: '0deg'}]}

export const keyOf = ({type, id}: NewLayer) => `${type} ${id}`
export const isLive = ({removed}: OutfitLayer) => !removed

const topOf = (layers: Layers) => Math.max(0, ...layers.map(({zIndex}) => zIndex ?? 0))

/** Puts pictures on top. What lies there already stays as it is; what was taken away comes back. */
export const withAdded = (layers: Layers, added: readonly NewLayer[]): Layers => {
  const all = [...layers]
  for (const {id, path, type, image} of added) {
    const known = all.findIndex(layer => keyOf(layer) === keyOf({id, path, type, image}))
    if (all[known]?.removed === false) continue
    const layer = {id, path, type, image, styles: start, zIndex: topOf(all) + 1, removed: false}
    all.splice(known < 0 ? all.length : known, 1, layer)
  }
  return all
}

/** Changes a layer with its neighbour above or below. At the end of the stack nothing happens. */
export const shifted = (layers: Layers, at: number, by: 1 | -1): Layers => {
  const zIndex = layers[at]?.zIndex
  const other = layers.findIndex(layer => zIndex && layer.zIndex === zIndex + by)
  if (!zIndex || other < 0) return layers
  return layers.map((layer, index) => {
    if (index === at) return {...layer, zIndex: zIndex + by}
    return index === other ? {...layer, zIndex} : layer
  })
}

/** Takes a layer off the canvas. It stays in the list, and those above it close the gap. */
export const without = (layers: Layers, at: number): Layers => {
  const gap = layers[at]?.zIndex
  if (!gap) return layers
  return layers.map((layer, index) => {
    if (index === at) return {...layer, zIndex: null, removed: true}
    return layer.zIndex && layer.zIndex > gap ? {...layer, zIndex: layer.zIndex - 1} : layer
  })
}

export const placed = (layers: Layers, at: number, styles: Placement): Layers =>
  layers.map((layer, index) => (index === at ? {...layer, styles} : layer))

/** What the server makes the outfit's list of things from. Photos are none. */
export const itemsOf = (layers: Layers) =>
  layers.filter(layer => isLive(layer) && layer.type !== 'IMAGE').map(({id, type, image}) => ({id, type, image}))
