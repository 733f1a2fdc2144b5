import {door} from '../door'

/** A clip without controls, over and over again. The player is big: this door keeps it out of the start-up script. */
export const Clip = door(() => import('@/platform/ClipBox')).component(({ClipBox}) => ClipBox)
