import {useEffect, useRef, useState} from 'react'

import {serverTime} from '@/api/http'
import type {SentFile} from '@/api/records/files'
import type {Id} from '@/api/route'
import {mediaUrl} from '@/platform/files'

/** A picture that another app has shared. */
export type SharedPicture = {data: string; mimeType: string}

/** What becomes of the uploads: one item for each, or one with all of them. */
const orderOf = (images: readonly Id[], isSeparate: boolean, profile_id?: Id) => ({
  profile_id: profile_id ?? null,
  order: {
    number: 'custom',
    // By the server's clock, as all that is looked for after a lost answer.
    buy_at: new Date(serverTime()).toISOString(),
    products: isSeparate ? images.map(id => ({images: [id]})) : [{images}],
  },
})

type Server = {
  /** Gives the picture's id, or nothing when it failed. */
  handleUploadPhoto: (form: SentFile) => Promise<Id | undefined>
  /** Tells whether it worked. */
  addProducts: (order: ReturnType<typeof orderOf>) => Promise<boolean>
}

const uploadForm = ({data, mimeType}: SharedPicture): SentFile => ({
  file: {uri: mediaUrl(data), type: mimeType, name: data},
  name: `${new Date().toString()}-vesk-product-photo`,
})

/** Adds shared pictures to the wardrobe. After a failure they wait for the next try. */
export const useAddToVesk = (
  pictures: readonly SharedPicture[],
  profileId: Id | undefined,
  {handleUploadPhoto, addProducts}: Server,
) => {
  const shared = pictures.map(({data}) => data).join()
  const [held, setHeld] = useState<{shared: string; step: 'ready' | 'adding' | 'added'}>({shared, step: 'ready'})
  // More pictures may be shared while the last ones are still shown.
  const step = held.shared === shared ? held.step : 'ready'
  const [isSeparate, setIsSeparate] = useState(false)
  const [isSuccessShown, setIsSuccessShown] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const addToVesk = async () => {
    setHeld({shared, step: 'adding'})
    const ids = await Promise.all(pictures.map(picture => handleUploadPhoto(uploadForm(picture))))
    const uploaded = ids.filter(id => id !== undefined)
    const isAdded = uploaded.length === pictures.length && (await addProducts(orderOf(uploaded, isSeparate, profileId)))
    setHeld(now => (now.shared === shared ? {shared, step: isAdded ? 'added' : 'ready'} : now))
    if (!isAdded) return
    setIsSuccessShown(true)
    timer.current = setTimeout(() => setIsSuccessShown(false), 2000)
  }

  return {
    isAdding: step === 'adding',
    isAdded: step === 'added',
    isSuccessShown,
    isSeparate,
    toggleSeparate: () => setIsSeparate(!isSeparate),
    addToVesk: () => void addToVesk(),
  }
}
