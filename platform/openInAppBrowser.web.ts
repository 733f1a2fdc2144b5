import {webAddress} from './address'
import {closeButton, linkTo, openDialog} from './dialog.web'
import type {BrowserOptions, BrowserResult} from './openInAppBrowser'

export type {BrowserOptions, BrowserResult}

/** Shows a page above the app and waits until it is closed. */
export const openInAppBrowser = (url: string, _options?: BrowserOptions): Promise<BrowserResult> => {
  const address = webAddress(url)
  if (!address?.startsWith('http')) return Promise.resolve('unavailable')

  const {host} = new URL(address)
  const dialog = openDialog('dialog', host)
  dialog.classList.add('page')
  const frame = document.createElement('iframe')
  frame.title = host
  // Never "allow-same-origin": a page of our own host could then read the token.
  frame.setAttribute('sandbox', 'allow-scripts allow-forms')
  frame.src = address
  // Some pages refuse to stand in a frame.
  dialog.append(frame, linkTo(address, 'Open in a new tab'), closeButton(dialog))
  return new Promise(resolve => dialog.addEventListener('close', () => resolve('cancel')))
}
