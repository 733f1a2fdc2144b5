import {config} from './config'
import type {Point} from './mapParts'

const {mapTiles, mapStreets} = config

/** The tile that holds a place, by the numbers that an address of tiles has places for. */
const tileOf = ([longitude, latitude]: Point, zoom: number) => {
  const count = 2 ** zoom
  const north = Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI
  return {z: zoom, x: Math.floor(((longitude + 180) / 360) * count), y: Math.floor(((1 - north) / 2) * count)}
}

/** Whether a map's streets fail to come. Phones' maps don't tell, so the tile in the middle is asked for here. */
export const areStreetsMissing = async (at: Point, zoom: number): Promise<boolean> => {
  // A map without streets misses none, and the local server knows itself whether it reaches them.
  if (!mapTiles) return !!mapStreets && (await (await fetch(mapStreets)).json()).areMissing
  const tile = tileOf(at, zoom + 1)
  const {ok} = await fetch(mapTiles.replace(/\{([zxy])\}/g, (_, name: keyof typeof tile) => String(tile[name])))
  return !ok
}
