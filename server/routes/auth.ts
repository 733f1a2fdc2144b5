import type {SignedIn} from '@/api/records/auth'
import {data, newId} from '../data'
import {member, type Member} from '../fixtures/members'
import {check, choice, textOf} from '../input'
import {unreadOf} from '../records/notifications'
import {withEmail, withLogin, withUsername} from '../records/people'
import {Refusal} from '../refusals'
import {ok, on, onOpen} from '../router'
import {memberWith, tokenFor, tokenIn} from '../tokens'

const sent = {...ok, message: 'We have sent you a code.'}
const code = '123456'

const userOf = (me: Member): SignedIn['user_data'] => {
  const {notifications, messages} = unreadOf(me)
  return {
    unread_notifications: notifications,
    unread_messages: messages,
    id: me.id,
    username: me.username,
    firstname: me.firstname,
    email: me.account.email,
    phone: me.account.phone,
    avatar: me.avatar,
    has_preferences_brands: me.hasChosenBrands,
    password_authorized: !!me.account.password,
  }
}
export const signedIn = (me: Member): SignedIn => ({user_data: userOf(me), access_data: tokenFor(me)})

const enter = (me: Member) => {
  if (!me.account.admitted) throw new Refusal(422, {verify: false})
  if (!me.account.verified)
    throw new Refusal(422, {verification: 0, message: 'Please confirm your e-mail address first.'})
  return signedIn(me)
}

// Passwords keep their blanks.
const passwordOf = (value: unknown) => (typeof value === 'string' ? value : '')
const shortPassword = (password: string) => password.length < 6 && 'The password is too short.'
const wrongCode = (given: unknown) => textOf(given) !== code && 'The code is not correct.'
const badEmail = (email: string) => !/^\S+@\S+\.\S+$/.test(email) && 'The email must be a valid email address.'
const takenEmail = (email: string, me?: Member) => {
  const holder = withEmail(email)
  return !!holder && holder.account !== me?.account && 'This email is already registered.'
}
const badUsername = (username: string, me?: Member) => {
  if (username.length < 3) return 'The username must be at least 3 characters.'
  const holder = withUsername(username)
  return !!holder && holder !== me && 'This username is taken.'
}
const badBirth = (text: string) => {
  const born = /^\d{4}-\d{2}-\d{2}$/.test(text) ? new Date(`${text}T00:00:00Z`) : new Date(NaN)
  if (Number.isNaN(born.getTime())) return 'Enter your date of birth.'
  born.setUTCFullYear(born.getUTCFullYear() + 13)
  return born.getTime() > Date.now() && 'You must be at least 13 years old.'
}

onOpen('signIn', {
  POST: ({body}) => {
    const login = textOf(body.login)
    const password = passwordOf(body.password)
    check({login: !login && 'Enter your e-mail address.', password: !password && 'Enter your password.'})
    const me = withLogin(login)
    if (!me || me.account.password !== password)
      throw new Refusal(401, {message: 'The e-mail address or password is not correct.'})
    return enter(me)
  },
})

onOpen('userForgotCode', {
  POST: async ({body}) => {
    const value = textOf(body.value)
    const me = withLogin(value)
    check({value: !value ? 'Enter your e-mail address.' : !me && 'There is no account with this name or address.'})
    if (me?.username === 'slow') await new Promise(done => setTimeout(done, 15_000))
    return sent
  },
})

onOpen('resetPassword', {
  POST: ({body}) => {
    const me = withLogin(textOf(body.value))
    const password = passwordOf(body.new_password)
    check({
      auth_code: me ? wrongCode(body.auth_code) : 'The code is not correct.',
      new_password: shortPassword(password),
      new_password_confirmation: password !== body.new_password_confirmation && 'The passwords are not the same.',
    })
    me!.account.password = password
    return enter(me!)
  },
})

onOpen('checkUser', {
  POST: ({body}) => {
    const email = textOf(body.email)
    const username = textOf(body.username)
    check(email ? {email: badEmail(email) || takenEmail(email)} : {username: badUsername(username)})
    return ok
  },
})

onOpen('signupEmail', {
  POST: ({query}) => {
    const username = textOf(query.get('username'))
    const email = textOf(query.get('email'))
    const password = query.get('password') ?? ''
    const born = textOf(query.get('date_of_birth'))
    check({
      username: badUsername(username),
      email: badEmail(email) || takenEmail(email),
      password: shortPassword(password),
      date_of_birth: badBirth(born),
    })
    const account = {email, password, verified: false}
    const changes = {name: '', firstname: '', genderId: null, avatar: null, hasChosenBrands: false}
    const me = member(newId(), username, {...changes, dateOfBirth: born, account})
    data.members.push(me)
    return {...ok, data: {user_data: {id: me.id}}}
  },
})

// Whoever signed in by user name comes here with that.
onOpen('verifyEmail', {
  POST: ({query}) => {
    const me = withLogin(textOf(query.get('email')))
    check({auth_code: me ? wrongCode(query.get('auth_code')) : 'The code is not correct.'})
    me!.account.verified = true
    return enter(me!)
  },
})

onOpen('verifyEmailSkip', {
  POST: ({query}) => {
    const me = withLogin(textOf(query.get('email')))
    // An address alone opens no account that its owner has confirmed.
    if (!me || me.account.verified || !me.account.admitted)
      throw new Refusal(422, {message: 'Please sign in with your password.'})
    return signedIn(me)
  },
})

onOpen('sendVerify', {POST: () => sent})

onOpen('getActiveSocialMediaLoginTypes', {
  GET: () => [
    {name: 'apple', allow_register: true},
    {name: 'google', allow_register: true},
    {name: 'facebook', allow_register: false},
  ],
})

// Each provider knows one person, who becomes a member with the first sign-in.
const strangers: Record<string, (id: number) => Member> = {
  google: id => member(id, 'gil', {firstname: '', dateOfBirth: null, account: {password: null, socials: ['google']}}),
  apple: id =>
    member(id, 'amy', {
      name: '',
      genderId: null,
      hasChosenBrands: false,
      account: {password: null, socials: ['apple']},
    }),
}

onOpen('socialitesCallbackMobile', {
  POST: ({params, body}) => {
    const stranger = textOf(body.accessToken) && choice(strangers, params.provider)?.(newId())
    if (!stranger) return {}
    const known = withUsername(stranger.username)
    if (!known) data.members.push(stranger)
    const me = known ?? stranger
    return {
      access_data: tokenFor(me),
      new_social_user: !known,
      profile_complete: !!me.firstname && !!me.dateOfBirth,
    }
  },
})

onOpen('socialitesCallback', {
  POST: ({body}) => {
    const {access_data} = body as {access_data?: {token?: unknown} | null}
    const token = textOf(access_data?.token)
    const me = memberWith(token)
    if (!me) throw new Refusal(422, {message: 'This sign-in has lapsed. Please try again.'})
    data.tokens.delete(token)
    return signedIn(me)
  },
})

// Leaving always works, also with a token that has lapsed.
onOpen('logout', {
  POST: ({header}) => {
    data.tokens.delete(tokenIn(header))
    return {message: 'Logged Out.'}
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

on('profiles', {
  PUT: ({body, me}) => {
    const {username, firstname, date_of_birth: born} = body
    check({
      username: username !== undefined && badUsername(textOf(username), me),
      date_of_birth: born !== undefined && badBirth(textOf(born)),
    })
    if (username !== undefined) me.username = textOf(username)
    if (firstname !== undefined) me.firstname = textOf(firstname)
    if (born !== undefined) me.dateOfBirth = textOf(born)
    return ok
  },
})
