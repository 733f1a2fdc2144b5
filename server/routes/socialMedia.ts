import {data} from '../data'
import {instagram, tiktok} from '../fixtures/socialMedia'
import type {Member} from '../fixtures/members'
import {textOf} from '../input'
import {addItem} from '../records/newItems'
import {Refusal} from '../refusals'
import {ok, on} from '../router'

const isLinked = (me: Member, kind: string) => me.account.socials.includes(kind)
const counts = {followers: 128, followings: 96}

on('instagramProfile', {
  GET: ({me}) =>
    isLinked(me, 'instagram')
      ? {avatar: me.avatar, username: me.username, media_count: instagram.length, ...counts}
      : {},
})
on('instagramMedia', {
  GET: ({me, query}) => {
    if (!isLinked(me, 'instagram')) return {data: []}
    const from = Number(query.get('next')) || 0
    const to = from + (Number(query.get('per_page')) || 18)
    const media = instagram.slice(from, to).map(medium => ({...medium, item: itemFrom(me, medium.id)}))
    return {data: media, info: to < instagram.length ? {next: String(to)} : {}}
  },
})
on('tiktokProfile', {
  GET: ({me}) =>
    isLinked(me, 'tiktok')
      ? {data: {user: {avatar_large_url: me.avatar, display_name: me.name}, ...counts}}
      : {data: {}},
})
on('tiktokMedia', {GET: ({me}) => (isLinked(me, 'tiktok') ? {data: {videos: tiktok}} : {})})

/** The item that a medium has become, while its owner keeps it. */
const itemFrom = (me: Member, mediumId: unknown) => {
  const found = data.importedMedia.find(one => one.ownerId === me.id && one.mediumId === mediumId)
  const item = data.items.find(({id}) => id === found?.itemId)
  return item && {id: item.id, statuses: item.statuses}
}

type Picture = {id: unknown; url?: string | null}

/** Makes an item of each medium that was chosen. */
const importAll = (me: Member, ids: unknown, all: readonly Picture[]) => {
  const chosen = [ids ?? []].flat().map(id => all.find(one => one.id === textOf(id)))
  if (!chosen.length || chosen.includes(undefined)) throw new Refusal(422, {message: 'This picture cannot be added.'})
  for (const medium of chosen) {
    const {id, url = null} = medium!
    const item = addItem(me, {name: 'New item', img: url, images: url ? [{url}] : []})
    data.importedMedia.push({ownerId: me.id, mediumId: String(id), itemId: item.id})
  }
  return ok
}
const canBeItem = ['IMAGE', 'VIDEO']
on('addInstagramMedia', {
  POST: ({me, body}) => {
    const media = instagram.filter(({media_type = ''}) => canBeItem.includes(media_type))
    return importAll(
      me,
      body.instagram_items,
      media.map(({id, media_url}) => ({id, url: media_url})),
    )
  },
})
on('addTiktokMedia', {
  POST: ({me, body}) =>
    importAll(
      me,
      body.tiktok_vidoes,
      tiktok.map(({id, cover_image_url}) => ({id, url: cover_image_url})),
    ),
})
