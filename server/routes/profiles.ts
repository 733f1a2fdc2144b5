import {brands} from '../fixtures/dictionaries'
import {profilesOf} from '../records/people'
import {existing} from '../refusals'
import {on} from '../router'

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
