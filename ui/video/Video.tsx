import {lazy} from 'react'

/** The player is big: this door keeps it out of the start-up script. */
export const Video = lazy(async () => ({default: (await import('@/platform/VideoBox')).VideoBox}))
