import {useEffect, useEffectEvent, useRef, useState} from 'react'

import type {LibraryAsset} from '@/platform/library'
import {newestAssets, type LibraryPage} from '@/platform/library'
import {checkPlatformPhotoLibraryPermission} from '@/platform/permissions'

const longest = 10

/** Photos, and clips that aren't too long. */
const isUsable = ({node: {type, image}}: LibraryAsset) =>
  type.includes('image') || (type.includes('video') && (image.playableDuration ?? 0) <= longest)

/** The newest photos and clips of the device. */
export const useLibrary = () => {
  const [assets, setAssets] = useState<LibraryAsset[]>([])
  const last = useRef<LibraryPage>(undefined)
  const isRunning = useRef(false)

  const load = async () => {
    if (isRunning.current) return
    isRunning.current = true
    // What the device doesn't give leaves the grid as it is.
    const page = await newestAssets(last.current?.cursor).catch(console.log)
    isRunning.current = false
    if (!page) return
    last.current = page
    setAssets(now => [...now, ...page.assets.filter(isUsable)])
  }
  const initialFunction = useEffectEvent(async () => {
    if (await checkPlatformPhotoLibraryPermission()) await load()
  })
  useEffect(() => void initialFunction(), [])

  return {
    assets,
    loadMore: () => {
      if (last.current?.hasNext) void load()
    },
    forget: (uri: string) => setAssets(now => now.filter(({node}) => node.image.uri !== uri)),
  }
}
