import type {LinkTarget} from '@/api/records/blocks'
import type {SocialTargetType} from '@/api/records/social'
import {commentFor, commentsOn, commentsPage} from '../records/comments'
import {data, newId} from '../data'
import type {Member} from '../fixtures/members'
import {blocks, entries, swipeVideos} from '../fixtures/social-feed'
import {check, choice, isRefused, textOf} from '../input'
import {tellOfDeed} from '../records/notifications'
import {followedBy, isHiddenFrom, maySee, ownerOf, rowFor, withUsername} from '../records/people'
import {linkTo, sendTo} from '../records/shares'
import {seen} from '../records/social-feed'
import {existing, Refusal} from '../refusals'
import {ok, on, onOpen} from '../router'
import type {Vote} from '../fixtures/votes'
import {votesOn} from '../records/votes'
import {maySeeList} from '../records/wishlists'

/** What members may like and talk about, with the page that its owner opens. A post from outside has neither. */
type Thing = {ownerId?: number; what?: string; title?: string; link?: LinkTarget}
const things: Record<string, (me: Member, ref: string) => Thing | undefined> = {
  items: (me, ref) => {
    const item = data.items.find(one => String(one.id) === ref && maySee(me, one))
    const link = {screen: 'ProductDetailsScreen', params: {productId: ref}}
    return item && {ownerId: item.ownerId, what: 'item', title: item.name, link}
  },
  stylings: (me, ref) => {
    const board = data.boards.find(one => String(one.id) === ref && maySee(me, one))
    const link = {screen: 'OutfitDetailsScreen', params: {id: ref}}
    const what = board?.picture ? 'outfit' : 'board'
    // Most outfits are saved under a number, which says nothing.
    return board && {ownerId: board.ownerId, what, title: board.name.replace(/^\d+$/, ''), link}
  },
  wishlists: (me, ref) => {
    const list = data.wishlists.find(one => String(one.id) === ref && maySeeList(me, one))
    const link = {screen: 'WishlistCollectionScreen', params: {id: ref}}
    return list && {ownerId: list.ownerId, what: 'wishlist', title: list.name, link}
  },
  socials_posts: (me, ref) => {
    const entry = [...data.wall, ...data.linked].find(one => String(one.post?.id) === ref && maySee(me, one))
    if (!entry)
      return seen(me, [...entries, ...blocks, ...swipeVideos]).some(({id}) => String(id) === ref) ? {} : undefined
    const {username} = ownerOf(entry.ownerId)
    const link = {screen: 'UserPostsScreen', params: {username, targetId: ref, targetType: 'post'}}
    return {ownerId: entry.ownerId, what: 'post', title: entry.post!.name, link}
  },
}
/** Nobody owns these, or hides them. */
const open: SocialTargetType[] = ['feed_items', 'posts', 'blocks', 'admin_posts', 'reso', 'comments']
/** Others' private things are as good as none, and so is what is said about them. */
const checkSeen = (me: Member, kind: string, ref: string) => {
  const find = choice(things, kind)
  if (find ? !find(me, ref) : !open.some(one => one === kind))
    throw new Refusal(404, {message: 'There is nothing at this address.'})
}
const tellOwner = (me: Member, kind: string, ref: string, did: 'liked' | 'commented on', notifiableId?: number) => {
  const {ownerId, what, title, link} = choice(things, kind)?.(me, ref) ?? {}
  if (ownerId === undefined) return
  tellOfDeed(ownerId, me, `${did} your ${what}`, {
    about: `${kind}/${ref}`,
    title,
    link: {...link, params: {...link?.params, notifiableId}},
  })
}

on('comment', {
  GET: ({params: {kind, ref}, query, me}) => {
    checkSeen(me, kind, ref)
    const all = commentsOn(kind, ref)
    const top = all.filter(({replyTo}) => !replyTo)
    // A notification may lead to one comment, which then comes first.
    const named = all.find(({id}) => String(id) === query.get('comment'))
    const first = top.filter(({id}) => id === (named?.replyTo ?? named?.id))
    return commentsPage(me.id, all, [...first, ...top.filter(one => !first.includes(one))], query)
  },
  POST: ({params: {kind, ref}, body, me}) => {
    checkSeen(me, kind, ref)
    const text = String(body.text ?? '')
    check({
      comment: (!text.trim() && 'Please write something.') || (isRefused(text) && 'This comment cannot be posted.'),
    })
    // Replies have none of their own.
    const answered = body.reply_id
      ? existing(
          commentsOn(kind, ref).find(({id, replyTo}) => id === Number(body.reply_id) && !replyTo),
          'comment',
        ).id
      : undefined
    const comment = {id: newId(), by: me.id, kind, ref, text, created_at: new Date().toISOString(), replyTo: answered}
    // The newest comment comes first, the newest reply last.
    if (answered) data.comments.push(comment)
    else data.comments.unshift(comment)
    tellOwner(me, kind, ref, 'commented on', comment.id)
    return {comment: commentFor(me.id, comment)}
  },
})

on('deleteComment', {
  DELETE: ({params, me}) => {
    const id = Number(params.id)
    existing(
      data.comments.find(one => one.id === id && one.by === me.id),
      'comment',
    )
    data.comments = data.comments.filter(one => one.id !== id && one.replyTo !== id)
    return ok
  },
})

on('commentReplies', {
  GET: ({params: {kind, ref, id}, query, me}) => {
    checkSeen(me, kind, ref)
    const all = commentsOn(kind, ref)
    const replies = all.filter(({replyTo}) => String(replyTo) === id)
    return commentsPage(me.id, all, replies, new URLSearchParams({page: query.get('page') ?? '1', per_page: '2'}))
  },
})

/** Puts a vote in place of the old one, or only takes that back. */
const vote = (me: Member, kind: Vote['kind'], ref: string, rate?: unknown) => {
  if (rate !== undefined && rate !== 0 && rate !== 1) throw new Refusal(422, {message: 'A vote is 1 or 0.'})
  const others = data.votes.filter(one => one.by !== me.id || one.kind !== kind || one.ref !== ref)
  data.votes = rate === undefined ? others : [...others, {by: me.id, kind, ref, rate}]
  return {stats: votesOn(me.id, kind, ref).vote_stats}
}
const votedKind = ({kind, id}: {kind: string; id: string}): 'feed_items' => {
  if (kind !== 'feed_items') throw new Refusal(422, {message: 'This cannot be voted on.'})
  if (id === '905') throw new Refusal(422, {message: 'This vote has ended.'})
  return kind
}

onOpen('voteByUrl', {
  GET: ({query, me}) => {
    const {vote, vote_stats} = votesOn(me?.id, 'pages', textOf(query.get('url')))
    return {rate: vote, stats: vote_stats}
  },
})
on('voteByUrl', {
  POST: ({query, body, me}) => vote(me, 'pages', textOf(query.get('url')), body.rate),
  DELETE: ({query, me}) => vote(me, 'pages', textOf(query.get('url'))),
})
on('vote', {
  POST: ({params, body, me}) => vote(me, votedKind(params), params.id, body.rate),
  DELETE: ({params, me}) => vote(me, votedKind(params), params.id),
})

// The same request likes and takes the like back.
on('like', {
  POST: ({params: {kind, ref}, me}) => {
    const liked = data.likes.find(one => one.by === me.id && one.kind === kind && one.ref === ref)
    if (liked) data.likes = data.likes.filter(one => one !== liked)
    else {
      checkSeen(me, kind, ref)
      data.likes.unshift({by: me.id, kind, ref})
      tellOwner(me, kind, ref, 'liked')
    }
    return ok
  },
})

on('share', {
  POST: ({params: {ref}, body, me}) => {
    const type = textOf(body.type) || 'products'
    const username = textOf(body.to)
    // Somebody has handed it to another app, which needs nothing from here.
    if (!username && type === 'products') return ok
    if (!username) return {...ok, wall: {nanoId: linkTo(me, type, ref)}}
    const message = textOf(body.message)
    const to = existing(withUsername(username), 'member')
    if (isHiddenFrom(me, to.id)) throw new Refusal(422, {message: 'This member cannot be written to.'})
    if (isRefused(message)) throw new Refusal(422, {message: 'This message cannot be sent.'})
    sendTo(me, to, type, ref, message, textOf(body.screen) || undefined)
    return ok
  },
})

on('shareUsers', {
  GET: ({me}) => ({users: followedBy(me).map(one => rowFor(me, one))}),
})

on('abuses', {
  POST: ({body, me}) => {
    const comment = textOf(body.comment)
    check({description: !comment && 'Description is required.'})
    if (isRefused(comment)) throw new Refusal(422, {message: 'This report cannot be sent.'})
    data.reports.push({by: me.id, type: textOf(body.type), ref: textOf(body.model_id), comment})
    return ok
  },
})
