import {CryptoDigestAlgorithm, digest, randomUUID} from 'expo-crypto'
import {openAuthSessionAsync} from 'expo-web-browser'

import {config} from './config'
import {oauthHeader, signatureOf} from './oauth'
import type {TwitterTokens} from './socialSignIn'

const server = 'https://api.twitter.com/oauth'
const target = 'vesk://twitter'

const ask = async (step: string, more: Record<string, string>, tokenSecret?: string) => {
  const url = `${server}/${step}`
  const fields = {
    oauth_consumer_key: config.twitterKey,
    oauth_nonce: randomUUID(),
    oauth_signature_method: 'HMAC-SHA1',
    oauth_timestamp: String(Math.floor(Date.now() / 1000)),
    oauth_version: '1.0',
    ...more,
  }
  const sha1 = (bytes: Uint8Array<ArrayBuffer>) => digest(CryptoDigestAlgorithm.SHA1, bytes)
  const oauth_signature = await signatureOf(sha1, 'POST', url, fields, [config.twitterSecret, tokenSecret])
  const answer = await fetch(url, {method: 'POST', headers: {Authorization: oauthHeader({...fields, oauth_signature})}})
  const found = new URLSearchParams(await answer.text())
  return {token: found.get('oauth_token'), secret: found.get('oauth_token_secret')}
}

/** Lets the member sign in on Twitter's own page. */
export const askTwitter = async (): Promise<TwitterTokens | undefined> => {
  const asked = await ask('request_token', {oauth_callback: target})
  if (!asked.token || !asked.secret) return undefined
  const left = await openAuthSessionAsync(
    `${server}/authenticate?oauth_token=${encodeURIComponent(asked.token)}`,
    target,
  )
  if (left.type !== 'success') return undefined
  const answer = new URL(left.url).searchParams
  const oauth_verifier = answer.get('oauth_verifier')
  // An answer to somebody else's question would connect somebody else.
  if (!oauth_verifier || answer.get('oauth_token') !== asked.token) return undefined
  const {token, secret} = await ask('access_token', {oauth_token: asked.token, oauth_verifier}, asked.secret)
  return token && secret ? {accessToken: token, accessSecretToken: secret} : undefined
}
