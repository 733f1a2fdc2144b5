import {data, newId} from '../data'
import type {Member} from '../fixtures/members'
import {audienceOf, idsOf, nameOf, textOf} from '../input'
import {page} from '../page'
import {maySee, withUsername} from '../records/people'
import {existing, ownRecord} from '../refusals'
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
    const board = {
      id: newId(),
      ownerId: me.id,
      name: nameOf(body.name),
      visibility: audienceOf(body.visibility),
      items: idsOf(body.items) ?? [],
    }
    data.boards.unshift(board)
    return {...ok, styling_id: board.id}
  },
})

on('editStyling', {
  GET: ({params, me}) => {
    const board = data.boards.find(one => String(one.id) === params.id && maySee(me, one))
    return boardFor(me, existing(board, 'board'))
  },
  PUT: ({params, body, me}) => {
    const board = ownBoard(me, params.id)
    const changes = {
      name: nameOf(body.name),
      visibility: audienceOf(body.visibility),
      items: idsOf(body.items) ?? board.items,
    }
    Object.assign(board, changes)
    return ok
  },
  DELETE: ({params, me}) => {
    const board = ownBoard(me, params.id)
    data.boards = data.boards.filter(one => one !== board)
    return ok
  },
})
