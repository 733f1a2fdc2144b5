import {randomUUID} from 'expo-crypto'

import {config} from './config'

/** Shows a page until it sends a form to `target`, which gets the fields; nothing when the page is closed. */
export type ShowPage = (url: string, target: string) => Promise<Record<string, string> | undefined>

const readNonce = (token: string) => {
  try {
    const claims = token.split('.')[1]!.replaceAll('-', '+').replaceAll('_', '/')
    return (JSON.parse(atob(claims)) as {nonce?: string}).nonce
  } catch {
    return undefined
  }
}

/** Android has no sign-in of this kind of its own, so its page is shown. */
export const signInAppleAndroid = async (showPage: ShowPage) => {
  const target = `${config.coreUrl}/api/users/socialites/callback/apple`
  const asked = {state: randomUUID(), nonce: randomUUID()}
  const query = new URLSearchParams({
    client_id: new URL(config.coreUrl).hostname,
    redirect_uri: target,
    response_type: 'code id_token',
    response_mode: 'form_post',
    scope: 'name email',
    ...asked,
  })
  const answer = await showPage(`https://appleid.apple.com/auth/authorize?${query}`, target)
  const token = answer?.['id_token']
  // An answer to somebody else's question would sign in somebody else.
  if (!token || answer['state'] !== asked.state) return undefined
  return (readNonce(token) ?? asked.nonce) === asked.nonce ? token : undefined
}
