import {textOf} from '../input'
import {data} from '../data'
import {profileOf, rowOf, withUsername} from '../people'
import {on, onOpen, Refusal} from '../router'

onOpen('getProfile', {
  GET: ({params, me}) => {
    const member = withUsername(params.username)
    if (!member) throw new Refusal(404, {message: 'This member does not exist.', notFound: true})
    return profileOf(member, me)
  },
})

// The people search of the share sheets and of mentions.
on('profiles', {
  GET: ({query, me}) => {
    const phrase = textOf(query.get('phrase')).toLowerCase()
    const found = data.members.filter(one => one !== me && `${one.username} ${one.name}`.toLowerCase().includes(phrase))
    return {items: found.slice(0, 20).map(rowOf)}
  },
})
