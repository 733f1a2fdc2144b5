import type {SocialProof} from '@/api/records/auth'
import {data, newId} from '../data'
import {member, type Member} from '../fixtures/members'
import {check, choice, textOf} from '../input'
import {
  badBirth,
  badEmail,
  badUsername,
  linkSocial,
  passwordOf,
  sent,
  shortPassword,
  signedIn,
  takenEmail,
  wrongCode,
} from '../records/accounts'
import {profilesOf, withLogin, withUsername} from '../records/people'
import {Refusal} from '../refusals'
import {ok, onOpen} from '../router'
import {endSignIns, memberWith, tokenFor, tokenIn} from '../tokens'

/** Lets in who has proved who they are. Until the address is confirmed, only their session may skip that. */
const enter = (me: Member, session: unknown) => {
  const {account} = me
  if (!account.admitted) throw new Refusal(422, {verify: false})
  if (!account.verified) {
    account.provenIn = textOf(session)
    throw new Refusal(422, {verification: 0, message: 'Please confirm your e-mail address first.'})
  }
  return signedIn(me)
}

onOpen('signIn', {
  POST: ({body}) => {
    const login = textOf(body.login)
    const password = passwordOf(body.password)
    check({login: !login && 'Enter your e-mail address.', password: !password && 'Enter your password.'})
    const me = withLogin(login)
    if (!me || me.account.password !== password)
      throw new Refusal(401, {message: 'The e-mail address or password is not correct.'})
    return enter(me, body.session)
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
    endSignIns(profilesOf(me!))
    return enter(me!, body.session)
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
    const account = {email, password, verified: false, provenIn: textOf(query.get('session'))}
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
    return enter(me!, query.get('session'))
  },
})

onOpen('verifyEmailSkip', {
  POST: ({query}) => {
    const me = withLogin(textOf(query.get('email')))
    const session = textOf(query.get('session'))
    // An address alone opens no account.
    if (!me || me.account.verified || !me.account.admitted || !session || me.account.provenIn !== session)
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

// What a provider hands out to whoever may speak for an account there.
const proofs: Record<string, (keyof SocialProof)[]> = {
  google: ['accessToken'],
  apple: ['accessToken'],
  facebook: ['accessToken'],
  twitter: ['accessToken', 'accessSecretToken'],
  instagram: ['code'],
}

onOpen('socialitesCallbackMobile', {
  POST: ({params, body, me: caller}) => {
    // Who is signed in already connects the account.
    if (caller) {
      const proof = choice(proofs, params.provider)
      if (!proof?.every(name => textOf(body[name])))
        throw new Refusal(422, {message: 'This account could not be connected.'})
      linkSocial(caller.account, params.provider)
      return {}
    }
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
    const token = textOf((body.access_data as {token?: unknown} | null)?.token)
    const me = memberWith(token)
    if (!me) throw new Refusal(422, {message: 'This sign-in has lapsed. Please try again.'})
    data.tokens.delete(token)
    return signedIn(me)
  },
})

// Leaving always works, also with a token that has lapsed.
onOpen('logout', {
  POST: ({header, me}) => {
    data.tokens.delete(tokenIn(header))
    // Or whoever uses this browser next would get in without the password.
    if (me) me.account.provenIn = undefined
    return {message: 'Logged Out.'}
  },
})
