import {loadFonts} from '@/platform/fonts'
import {door} from '@/ui/door'

const load = async () => {
  const [share] = await Promise.all([import('./Share'), loadFonts()])
  return share
}

/** In a browser a page of its own stands in for the sheet above other apps. */
export const SharePage = door(load).component(({Share}) => Share)
