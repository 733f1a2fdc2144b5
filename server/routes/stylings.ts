import {data, newId} from '../data'
import type {Member} from '../fixtures/members'
import {audienceOf, idsOf, nameOf, textOf} from '../input'
import {page} from '../page'
import {cutOut} from '../records/cutouts'
import {outfitOf} from '../records/outfits'
import {maySee, withUsername} from '../records/people'
import {existing, ownRecord, Refusal} from '../refusals'
import {ok, on, onOpen} from '../router'
import {boardFor} from '../records/stylings'

const ownBoard = (me: Member, id: string) => ownRecord(me, data.boards, id, 'board')

on('getStylings', {
  GET: ({query, me}) => {
    const owner = withUsername(textOf(query.get('username'))) ?? me
    const found = data.boards.filter(board => board.ownerId === owner.id && maySee(me, board))
    return page(found, query, board => boardFor(me, board))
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
    return page(found, query, board => boardFor(me, board))
  },
})

on('addNewStyling', {
  POST: ({body, me}) => {
    const isOutfit = 'data' in body
    const board = {
      id: newId(),
      ownerId: me.id,
      name: nameOf(body.name),
      visibility: audienceOf(body.visibility),
      items: isOutfit ? [] : (idsOf(body.items) ?? []),
      ...(isOutfit && outfitOf(me, body)),
    }
    data.boards.unshift(board)
    return {...ok, styling_id: board.id}
  },
})

onOpen('editStyling', {
  GET: ({params, me}) => {
    const board = data.boards.find(one => String(one.id) === params.id && maySee(me, one))
    return boardFor(me, existing(board, 'board'))
  },
})
on('editStyling', {
  PUT: ({params, body, me}) => {
    const board = ownBoard(me, params.id)
    const name = nameOf(body.name)
    const changes = board.outfit
      ? outfitOf(me, body, board)
      : {visibility: audienceOf(body.visibility), items: idsOf(body.items) ?? board.items}
    Object.assign(board, {name, ...changes})
    return ok
  },
  DELETE: ({params, me}) => {
    const board = ownBoard(me, params.id)
    data.boards = data.boards.filter(one => one !== board)
    return ok
  },
})

on('changeStylingsVisibility', {
  POST: ({params, query, me}) => {
    const board = ownBoard(me, params.id)
    const visibility = audienceOf(query.get('visibility'))
    if (board.id === 51) throw new Refusal(422, {message: 'The audience could not be changed.'})
    board.visibility = visibility
    return ok
  },
})

on('removeBackground', {POST: ({body, me}) => cutOut(me, body)})
