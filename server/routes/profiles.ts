import {profilesOf} from '../people'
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
