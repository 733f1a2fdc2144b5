import type {BlockLink} from '@/api/records/blocks'

/** Where a link may lead from a block's page. */
export type LinkWays = {
  openScreen: (name: string, params?: Record<string, unknown>) => void
  openOutside: (url: string) => void
  checkTip: (name: string) => void
}

/**
 * Which links an element follows: an entry or a header leads to screens and outside pages, a static button to screens
 * and tips. What stands on its own, such as a banner, has no type and always leads to a screen.
 */
export type LinkPlace = 'entry' | 'button' | 'untyped'

/** Opens what a block's element links to. A link that lacks what its type needs opens nothing. */
export const followBlockLink = (
  {link_type: type, link}: BlockLink,
  place: LinkPlace,
  {openScreen, openOutside, checkTip}: LinkWays,
) => {
  if (!link) return
  const {screen, params, path} = link
  if (place === 'untyped' || type === 'INSIDE') {
    if (screen) openScreen(screen, params)
  } else if (type === 'EXTERNAL' && place === 'entry') {
    if (path) openOutside(path)
  } else if (type === 'TIP' && place === 'button') {
    const name = params?.['name']
    if (typeof name === 'string' && name) checkTip(name)
  }
}
