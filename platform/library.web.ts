import {config} from './config'
import type {LibraryAsset, LibraryPage} from './library'

export type {LibraryAsset, LibraryPage}

const deleted = new Set<string>()

/** A page can't browse the device's photos: the local server has some in their place. */
export const newestAssets = async (_from = 0): Promise<LibraryPage> => {
  const answer = await fetch(`${config.coreUrl}/demo/photos`)
  if (!answer.ok) throw new Error(`No photos: ${answer.status}`)
  const all = (await answer.json()) as LibraryAsset[]
  const assets = all.filter(({node}) => !deleted.has(node.image.uri))
  return {assets, hasNext: false, cursor: assets.length}
}

export const assetPath = async (uri: string) => uri

/** Until the page is left. */
export const deleteAsset = async (uri: string) => void deleted.add(uri)
