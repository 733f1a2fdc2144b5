import {parsePhoneNumberFromString} from 'libphonenumber-js/min'

import type {SignedIn} from '@/api/records/auth'
import type {Account, Member} from '../fixtures/members'
import {textOf} from '../input'
import {ok} from '../router'
import {tokenFor} from '../tokens'
import {unreadOf} from './notifications'
import {holderOf, withEmail} from './people'

const userOf = (me: Member): SignedIn['user_data'] => {
  const {notifications, messages} = unreadOf(me)
  return {
    unread_notifications: notifications,
    unread_messages: messages,
    id: me.id,
    username: me.username,
    name: me.name,
    firstname: me.firstname,
    email: me.account.email,
    phone: me.account.phone,
    avatar: me.avatar,
    has_preferences_brands: me.hasChosenBrands,
    password_authorized: !!me.account.password,
    facebook: me.account.socials.includes('facebook') ? me.username : null,
  }
}
export const signedIn = (me: Member): SignedIn => ({user_data: userOf(me), access_data: tokenFor(me)})

/** Connects an account of another network, once. */
export const linkSocial = ({socials}: Account, kind: string) => {
  if (!socials.includes(kind)) socials.push(kind)
}

export const sent = {...ok, message: 'We have sent you a code.'}
const code = '123456'

/** Passwords keep their blanks. */
export const passwordOf = (value: unknown) => (typeof value === 'string' ? value : '')

/** Numbers are kept without their plus sign. */
export const phoneOf = (value: unknown) => textOf(value).replace(/^\+/, '')

// Each gives the fault of a field for `check`, or false.
export const badPhone = (phone: string) =>
  !parsePhoneNumberFromString(`+${phone}`)?.isValid() && 'The phone number is not valid.'
export const shortPassword = (password: string) => password.length < 6 && 'The password is too short.'
export const wrongCode = (given: unknown) => textOf(given) !== code && 'The code is not correct.'
export const badEmail = (email: string) => !/^\S+@\S+\.\S+$/.test(email) && 'The email must be a valid email address.'
export const takenEmail = (email: string, me?: Member) => {
  const holder = withEmail(email)
  return !!holder && holder.account !== me?.account && 'This email is already registered.'
}
export const badUsername = (username: string, me?: Member) => {
  if (username.length < 3) return 'The username must be at least 3 characters.'
  // Comments name members by a single word.
  if (/\s/.test(username)) return 'The username must not contain blanks.'
  const holder = holderOf(username)
  return !!holder && holder !== me && 'This username is taken.'
}
export const badBio = (text: string) => text.length > 150 && 'The bio must be at most 150 characters.'
export const badWebsite = (address: string) =>
  !!address && !(/^https?:/i.test(address) && URL.canParse(address)) && 'Enter a web address.'
/** Members must be old enough for an account; the other profiles of one may be their children's. */
export const badBirth = (text: string, isDefault = true) => {
  const born = /^\d{4}-\d{2}-\d{2}$/.test(text) ? new Date(`${text}T00:00:00Z`) : new Date(NaN)
  if (Number.isNaN(born.getTime())) return 'Enter your date of birth.'
  if (born.getTime() > Date.now()) return 'This day is still to come.'
  born.setUTCFullYear(born.getUTCFullYear() + 13)
  return isDefault && born.getTime() > Date.now() && 'You must be at least 13 years old.'
}
