import {randomBytes} from 'node:crypto'

import {data} from '../data'
import type {Member} from '../fixtures/members'
import {check, textOf} from '../input'
import {badEmail, sent, takenEmail, wrongCode} from '../records/accounts'
import type {Connectable} from '../pages/connect'
import {keepFile, placesOf} from '../records/files'
import {Refusal} from '../refusals'
import {ok, on} from '../router'

const day = 24 * 60 * 60 * 1000
on('deleteAccount', {
  GET: ({me}) => {
    const {deletedAt} = me.account
    return {left: deletedAt ? Math.max(0, Math.ceil((Date.parse(deletedAt) - Date.now()) / day)) : 0}
  },
})

on('notificationsSettings', {GET: ({me}) => me.account.consents})

on('activeSocials', {GET: ({me}) => ({active_socials: me.account.socials})})
on('singleSocial', {
  GET: ({me, params}) => {
    const {avatar, name, account} = me
    return {social: account.socials.includes(params.provider) ? {avatar, name, email: account.email} : null}
  },
  DELETE: ({me: {account}, params}) => {
    account.socials = account.socials.filter(kind => kind !== params.provider)
    return ok
  },
})

/** A page that connects this member, and nobody else, to an outside service. */
const connectTo = (kind: Connectable, me: Member) => {
  const code = randomBytes(24).toString('base64url')
  data.connections.set(code, {memberId: me.id, kind})
  return {url: `/connect/${kind}/${code}`}
}
on('socialities', {
  POST: ({params, me}) => {
    if (params.kind !== 'tiktok') throw new Refusal(404, {message: 'This network cannot be connected.'})
    return connectTo(params.kind, me)
  },
})
on('stripe', {GET: ({me}) => ({id: me.account.payouts.stripe})})
on('stripeConnect', {GET: ({me}) => connectTo('stripe', me)})
on('paypalLoginStatus', {
  GET: ({me}) => ({id: me.account.payouts.paypal, status: !!me.account.payouts.paypal}),
})
on('paypalLogin', {GET: ({me}) => connectTo('paypal', me)})

on('uploadAvatar', {
  POST: async ({body, me}) => {
    me.avatar = placesOf(await keepFile(me, body.avatar, true)).path
    return {...ok, avatar: me.avatar}
  },
})

on('checkEmail', {
  POST: ({body, me}) => {
    const email = textOf(body.email)
    check({email: badEmail(email) || takenEmail(email, me)})
    return sent
  },
})

on('changeEmail', {
  POST: ({body, me}) => {
    const email = textOf(body.new_email)
    check({email: badEmail(email) || takenEmail(email, me), auth_code: wrongCode(body.auth_code)})
    me.account.email = email
    return ok
  },
})
