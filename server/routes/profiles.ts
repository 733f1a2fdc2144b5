import {randomUUID} from 'node:crypto'

import {data, newId} from '../data'
import {member, type Member} from '../fixtures/members'
import {check, textOf} from '../input'
import {badBirth, badUsername, signedIn} from '../records/accounts'
import {named, profilesOf, rowFor} from '../records/people'
import {brandsOf, freeUsername, profileFrom, setPreferences} from '../records/profiles'
import {existing} from '../refusals'
import {ok, on} from '../router'

on('createProfile', {
  GET: ({me}) => ({
    items: profilesOf(me).map(member => ({
      id: member.id,
      name: member.name,
      avatar: member.avatar,
      active: member === me,
      default: member.isDefault,
    })),
  }),
  POST: ({body, me, header}) => {
    const {name, ...changes} = profileFrom(body, profilesOf(me), header('Host'))
    const made = member(newId(), freeUsername(name), {...changes, name, firstname: name, hasChosenBrands: false})
    // Profiles are found by the account that they share.
    data.members.push({...made, account: me.account, isDefault: false, dateOfBirth: null})
    return {...ok, user: {id: made.id}}
  },
})

const ownProfile = (me: Member, id: string) =>
  existing(
    profilesOf(me).find(one => String(one.id) === id),
    'profile',
  )

on('deleteProfile', {
  PUT: ({body, me, params, header}) => {
    const profile = ownProfile(me, params.id)
    Object.assign(profile, profileFrom(body, profilesOf(me), header('Host')))
    return {...ok, user: {id: profile.id}}
  },
})

on('loginProfile', {
  POST: ({me, params}) => ({...ok, ...signedIn(ownProfile(me, params.id)), session_id: randomUUID()}),
})

on('getProfileDetails', {
  GET: ({me: {id, name, avatar, regionId}}) => ({id, name, avatar, region: {id: regionId}}),
})

on('profilePreferences', {
  GET: ({me, params}) => {
    const profile = ownProfile(me, params.id)
    return {
      gender: profile.genderId ? [{id: profile.genderId}] : [],
      sizes: profile.sizes.map(id => ({id})),
      brands: brandsOf(profile),
    }
  },
  POST: ({me, params, body}) => {
    setPreferences(ownProfile(me, params.id), body)
    return ok
  },
})

on('profiles', {
  // The people search of the share sheets and of mentions.
  GET: ({query, me}) => {
    const found = named(me, textOf(query.get('phrase'))).filter(one => one !== me)
    return {items: found.slice(0, 20).map(one => rowFor(me, one))}
  },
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
