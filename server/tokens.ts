import {randomBytes} from 'node:crypto'

import type {AccessData} from '@/api/records/auth'
import {data} from './data'
import type {Member} from './fixtures/members'

const days = (count: number) => count * 24 * 60 * 60 * 1000

/** Signs a member in. */
export const tokenFor = (member: Member, lasts = member.username === 'tess' ? 20_000 : days(60)): AccessData => {
  const token = randomBytes(32).toString('base64url')
  const expires = Date.now() + lasts
  // Finn's token lapses at once, so that the app can be seen losing a sign-in.
  if (member.username !== 'finn') data.tokens.set(token, {memberId: member.id, expires})
  return {token, expire_at: new Date(expires).toISOString()}
}

/** The member behind the token that a request's or a socket's headers carry. */
export const memberBehind = (header: (name: string) => string | undefined) => memberWith(tokenIn(header))

export const memberWith = (token: string): Member | undefined => {
  const known = data.tokens.get(token)
  if (!known) return undefined
  if (known.expires > Date.now()) return data.members.find(({id}) => id === known.memberId)
  data.tokens.delete(token)
  return undefined
}

/**
 * Ends the sign-ins of these members, but for the one with the token that may stay. What somebody proved before counts
 * no longer, or they would come back in without the new password.
 */
export const endSignIns = (members: Member[], kept?: string) => {
  const ids = members.map(({id}) => id)
  for (const {account} of members) account.provenIn = undefined
  for (const [token, {memberId}] of data.tokens) if (ids.includes(memberId) && token !== kept) data.tokens.delete(token)
}

export const tokenIn = (header: (name: string) => string | undefined) =>
  header('Authorization')?.replace(/^Bearer /, '') || header('PLUGIN-TOKEN') || ''
