import {door} from '../door'

/** The player is big: this door keeps it out of the start-up script. */
export const Video = door(() => import('@/platform/VideoBox')).component(({VideoBox}) => VideoBox)
