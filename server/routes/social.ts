import type {WallPost} from '@/api/records/wall'
import {data} from '../data'
import type {Member} from '../fixtures/members'
import type {WallEntry} from '../fixtures/wall'
import {page} from '../page'
import {follows, ownerOf, rowOf, withUsername} from '../people'
import {on, onOpen, Refusal} from '../router'
import {maySee} from '../wardrobe'

const entryFor = (me: Member | undefined, {id, ownerId, visibility, post}: WallEntry): WallPost => {
  const likes = data.likes.filter(({kind, ref}) => kind === 'socials_posts' && ref === String(post.id))
  const counts = {like: likes.some(({by}) => by === me?.id), likes: likes.length, comments: 0}
  return {
    id,
    user: ownerOf(ownerId),
    visibility,
    target_type: 'POST',
    target: {
      id: post.id,
      name: post.name,
      created_at: post.created_at,
      created_by: ownerOf(ownerId),
      images: post.pictures.map(url => ({url})),
      items: post.items
        .flatMap(itemId => data.items.filter(item => item.id === itemId && maySee(me, item)))
        .map(({id: item, slug, img}) => ({id: item, slug, image: img})),
      ...counts,
      meta_data: counts,
    },
  }
}

onOpen('getWall', {
  GET: ({params, query, me}) => {
    const owner = withUsername(params.username)
    if (!owner) throw new Refusal(404, {message: 'This member does not exist.'})
    const {items, info} = page(
      data.wall.filter(entry => entry.ownerId === owner.id && maySee(me, entry)),
      query,
    )
    return {items: items.map(entry => entryFor(me, entry)), info}
  },
})

// The same request likes and takes the like back.
on('like', {
  POST: ({params: {kind, ref}, me}) => {
    const liked = data.likes.find(one => one.by === me.id && one.kind === kind && one.ref === ref)
    if (liked) data.likes = data.likes.filter(one => one !== liked)
    else data.likes.unshift({by: me.id, kind, ref})
    return {status: 'success'}
  },
})

on('shareUsers', {
  GET: ({me}) => ({users: data.members.filter(({id}) => follows(me.id, id)).map(rowOf)}),
})
