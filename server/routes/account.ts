import {randomBytes} from 'node:crypto'

import {data} from '../data'
import type {Account, Member} from '../fixtures/members'
import {check, textOf} from '../input'
import {
  badBirth,
  badEmail,
  badPhone,
  badUsername,
  badWebsite,
  passwordOf,
  phoneOf,
  sent,
  shortPassword,
  takenEmail,
  wrongCode,
} from '../records/accounts'
import type {Connectable} from '../pages/connect'
import {keepFile, placesOf} from '../records/files'
import {profilesOf, rename} from '../records/people'
import {Refusal} from '../refusals'
import {ok, on} from '../router'
import {endSignIns, tokenIn} from '../tokens'

const day = 24 * 60 * 60 * 1000
const daysLeft = ({deletedAt}: Account) =>
  deletedAt ? Math.max(0, Math.ceil((Date.parse(deletedAt) - Date.now()) / day)) : 0

on('deleteAccount', {
  GET: ({me: {account}}) => ({left: daysLeft(account)}),
  POST: ({me: {account}}) => {
    account.deletedAt ??= new Date(Date.now() + 30 * day).toISOString()
    return {left: daysLeft(account)}
  },
  DELETE: ({me: {account}}) => {
    account.deletedAt = null
    return ok
  },
})

const consents = ['email_notifications', 'push_notifications', 'marketing_communication', 'geolocation'] as const
on('notificationsSettings', {
  GET: ({me}) => me.account.consents,
  POST: ({me, body}) => {
    const isFlag = (value: unknown) => [true, false, 0, 1].includes(value as boolean)
    if (!consents.every(name => isFlag(body[name]))) throw new Refusal(422, {message: 'Please choose on or off.'})
    for (const name of consents) me.account.consents[name] = !!body[name]
    return ok
  },
})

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
on('stripe', {
  GET: ({me}) => ({id: me.account.payouts.stripe}),
  DELETE: ({me}) => {
    me.account.payouts.stripe = null
    return ok
  },
})
on('stripeConnect', {GET: ({me}) => connectTo('stripe', me)})
on('paypalLoginStatus', {
  GET: ({me}) => ({id: me.account.payouts.paypal, status: !!me.account.payouts.paypal}),
})
on('paypalLogin', {GET: ({me}) => connectTo('paypal', me)})
on('paypalLogout', {
  POST: ({me}) => {
    me.account.payouts.paypal = null
    return ok
  },
})

on('uploadAvatar', {
  POST: async ({body, me}) => {
    me.avatar = placesOf(await keepFile(me, body.avatar, true)).path
    return {...ok, avatar: me.avatar}
  },
})

/** A code confirms only the address or number to which it went. */
const wrongCodeFor = (to: string, {codeSentTo}: Account, code: unknown) =>
  wrongCode(to === codeSentTo ? code : undefined)

on('checkEmail', {
  POST: ({body, me}) => {
    const email = textOf(body.email)
    check({email: badEmail(email) || takenEmail(email, me)})
    me.account.codeSentTo = email
    return sent
  },
})

on('changeEmail', {
  POST: ({body, me}) => {
    const email = textOf(body.new_email)
    check({email: badEmail(email) || takenEmail(email, me), auth_code: wrongCodeFor(email, me.account, body.auth_code)})
    me.account.email = email
    return ok
  },
})

on('checkPhone', {
  POST: ({body, me}) => {
    const phone = phoneOf(body.phone)
    check({phone: badPhone(phone)})
    me.account.codeSentTo = phone
    return sent
  },
})
on('changePhone', {
  POST: ({body, me}) => {
    const phone = phoneOf(body.new_phone)
    check({phone: badPhone(phone), auth_code: wrongCodeFor(phone, me.account, body.auth_code)})
    me.account.phone = phone
    return ok
  },
})
on('updatePhone', {
  POST: ({body, me}) => {
    const phone = phoneOf(body.phone)
    check({phone: badPhone(phone)})
    me.account.phone = phone
    return ok
  },
})

on('changePassword', {
  POST: ({body, me, header}) => {
    const {account} = me
    const password = passwordOf(body.password)
    check({
      previous_password:
        !!account.password &&
        passwordOf(body.previous_password) !== account.password &&
        'The old password is not correct.',
      password: shortPassword(password),
      password_confirmation: password !== body.password_confirmation && 'The passwords are not the same.',
    })
    account.password = password
    endSignIns(profilesOf(me), tokenIn(header))
    return ok
  },
})

on('changeUsername', {
  PUT: ({body, me}) => {
    const username = textOf(body.username)
    check({username: badUsername(username, me)})
    rename(me, username)
    return ok
  },
})
on('userWebsite', {
  POST: ({body, me}) => {
    const website = textOf(body.website)
    check({website: badWebsite(website)})
    me.website = website || null
    return ok
  },
})
on('userDateOfBirth', {
  POST: ({body, me}) => {
    const born = textOf(body.date_of_birth)
    check({date_of_birth: badBirth(born, me.isDefault)})
    me.dateOfBirth = born
    return ok
  },
})
