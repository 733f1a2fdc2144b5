import {data} from '../data'
import {firstHome, fullHome} from '../fixtures/home'
import {follows, ownerOf} from '../people'
import {on, onOpen, Refusal} from '../router'
import {maySee, offerFor} from '../wardrobe'

on('getHome', {
  GET: ({me}) => {
    if (me.username === 'ida') throw new Refusal(500, {message: 'The home page is resting.'})
    const show = (...ids: number[]) =>
      ids.flatMap(id => data.items.filter(item => item.id === id)).map(item => offerFor(me, item))
    return {blocks: me.username === 'ada' ? fullHome(show) : firstHome(show)}
  },
})

onOpen('socialBlocks', {GET: () => ({items: []})})

// What people have lately put on their walls.
onOpen('getSocialInteractions', {
  GET: ({me, query}) => {
    const ofFriends = query.get('only_following') === '1'
    const seen = data.wall.filter(
      entry => entry.ownerId !== me?.id && maySee(me, entry) && (!ofFriends || (!!me && follows(me.id, entry.ownerId))),
    )
    const posts = seen.flatMap(({id, ownerId, post}) => (post ? [{...post, id, ownerId}] : []))
    const blocks = posts.slice(0, 10).map(({id, ownerId, name, pictures}) => {
      const user = ownerOf(ownerId)
      return {
        id,
        meta_data: {id, title: `<b>${user.username}</b> posted “${name}”`},
        user,
        items: pictures.map(image => ({image})),
      }
    })
    return {blocks}
  },
})
