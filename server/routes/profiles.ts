import {brands} from '../fixtures/dictionaries'
import {check, textOf} from '../input'
import {badBirth, badUsername} from '../records/accounts'
import {named, profilesOf, rowOf} from '../records/people'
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
})

on('getProfileDetails', {
  GET: ({me: {id, name, avatar, regionId}}) => ({id, name, avatar, region: {id: regionId}}),
})

on('profilePreferences', {
  GET: ({me, params}) => {
    const known = profilesOf(me).find(({id}) => String(id) === params.id)
    const profile = existing(known, 'profile')
    return {
      gender: profile.genderId ? [{id: profile.genderId}] : [],
      sizes: profile.sizes.map(id => ({id})),
      // In the order in which the person put them.
      brands: profile.brands.flatMap(id => brands.filter(brand => brand.id === id)),
    }
  },
})

on('profiles', {
  // The people search of the share sheets and of mentions.
  GET: ({query, me}) => {
    const found = named(textOf(query.get('phrase'))).filter(one => one !== me)
    return {items: found.slice(0, 20).map(rowOf)}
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
