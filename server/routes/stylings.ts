import {data} from '../data'
import type {Member} from '../fixtures/members'
import {audienceOf, nameOf, textOf} from '../input'
import {page} from '../page'
import {withUsername} from '../records/people'
import {on, onOpen, Refusal} from '../router'
import {boardFor} from '../records/stylings'
import {maySee} from '../records/wardrobe'

const idsOf = (value: unknown) => (Array.isArray(value) ? value.map(Number).filter(Number.isInteger) : undefined)

const ownBoard = (me: Member, id: string) => {
  const board = data.boards.find(one => String(one.id) === id && one.ownerId === me.id)
  if (!board) throw new Refusal(404, {message: 'This board does not exist.'})
  return board
}

on('getStylings', {
  GET: ({query, me}) => {
    const owner = withUsername(textOf(query.get('username'))) ?? me
    const {items, info} = page(
      data.boards.filter(board => board.ownerId === owner.id && maySee(me, board)),
      query,
    )
    return {items: items.map(board => boardFor(me, board)), info}
  },
})

// Everybody's outfits, or one member's; boards are no part of either.
onOpen('stylings', {
  GET: ({query, me}) => {
    const phrase = textOf(query.get('phrase')).toLowerCase()
    const username = textOf(query.get('username'))
    const owner = withUsername(username)
    const found = data.boards.filter(
      board =>
        board.picture &&
        maySee(me, board) &&
        (!username || board.ownerId === owner?.id) &&
        board.name.toLowerCase().includes(phrase),
    )
    const {items, info} = page(found, query)
    return {items: items.map(board => boardFor(me, board)), info}
  },
})

on('addNewStyling', {
  POST: ({body, me}) => {
    const id = Math.max(0, ...data.boards.map(board => board.id)) + 1
    const visibility = audienceOf(body.visibility)
    data.boards.unshift({id, ownerId: me.id, name: nameOf(body.name), visibility, items: idsOf(body.items) ?? []})
    return {status: 'success', styling_id: id}
  },
})

on('editStyling', {
  GET: ({params, me}) => {
    const board = data.boards.find(one => String(one.id) === params.id && maySee(me, one))
    if (!board) throw new Refusal(404, {message: 'This board does not exist.'})
    return boardFor(me, board)
  },
  PUT: ({params, body, me}) => {
    const board = ownBoard(me, params.id)
    const changes = {
      name: nameOf(body.name),
      visibility: audienceOf(body.visibility),
      items: idsOf(body.items) ?? board.items,
    }
    Object.assign(board, changes)
    return {status: 'success'}
  },
  DELETE: ({params, me}) => {
    const board = ownBoard(me, params.id)
    data.boards = data.boards.filter(one => one !== board)
    return {status: 'success'}
  },
})
