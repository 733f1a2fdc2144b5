import {webAddress} from './address'
import {linkTo, openDialog, closeButton} from './dialog.web'

const opened = (address: string) => {
  const tab = window.open('', '_blank')
  if (!tab) return false
  // The page must not reach back into the app.
  tab.opener = null
  tab.location.href = address
  return true
}

const offer = (title: string, addresses: string[], name: (place: number) => string) => {
  const dialog = openDialog('dialog', title)
  dialog.append(...addresses.map((address, place) => linkTo(address, name(place))), closeButton(dialog))
}

/** Opens an address in a new tab, or offers it as a link where the browser blocks that. False when it is no address. */
export const openOutside = async (url: string) => {
  const address = webAddress(url)
  if (!address) return false
  if (!address.startsWith('http')) window.location.href = address
  else if (!opened(address)) offer('Open this page?', [address], () => new URL(address).host)
  return true
}

/** Opens every shipping label. Browsers let one tab through for each press, so the others are offered as links. */
export const openLabels = (labels: {link: string}[]) => {
  const blocked = labels.flatMap(({link}) => webAddress(link) ?? []).filter(address => !opened(address))
  if (blocked.length) offer('Your labels', blocked, place => `Label ${place + 1 + labels.length - blocked.length}`)
}
