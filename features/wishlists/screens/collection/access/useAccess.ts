import {useState} from 'react'

import type {WishlistAccessRow, WishlistCollection} from '@/api/records/wishlists'
import {withQuery, type Id} from '@/api/route'
import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {useServer} from '@/api/useServer'
import {useAppSelector} from '@/store'
import type {Params} from '@/ui/screen'
import {invitationIn, rowsOf, type Answered} from './invitation'

type Options = {
  link: Params<'WishlistCollectionScreen'>
  /** Missing for whoever may not see it, who can still be invited. */
  wishlist?: WishlistCollection
  isAuthor: boolean
  isMember: boolean
  /** Loads the wishlist again. */
  reload: () => unknown
}

/** Who belongs to a wishlist, and how people get in and out. */
export const useAccess = ({link, wishlist, isAuthor, isMember, reload}: Options) => {
  const {send, isBusy} = useServer({outlives: true})
  const {username = '', avatar} = useAppSelector(state => state.auth.user) ?? {}
  const [answered, setAnswered] = useState<Answered>()
  const invitation = invitationIn(link, isAuthor || isMember, answered)
  const people = useRecord(wishlist && withQuery(api.wishlistAccess(wishlist.id), {status: isAuthor ? undefined : 1}))
  const rows = (wishlist && people.record?.items) || []
  const setRows = (change: (all: WishlistAccessRow[]) => WishlistAccessRow[]) =>
    people.setRecord(({items}) => ({items: change(items)}))
  const reloadAll = () => {
    void reload()
    if (wishlist) void people.reload()
  }

  const answerInvitation = async (code: string, verb: 'accept' | 'deny') => {
    const {ok} = await send('POST', api.answerWishlistInvitation(link.id, code, verb))
    if (!ok) return
    setAnswered({link, status: verb === 'accept' ? 1 : -1})
    if (verb === 'accept') reloadAll()
  }
  const answerRequest = async (username: string, verb: 'accept' | 'deny') => {
    const {ok} = await send('POST', api.answerWishlistAccess(link.id, username, verb))
    const status = verb === 'accept' ? 1 : -1
    if (ok) setRows(all => all.map(one => (one.username === username ? {...one, status} : one)))
  }

  return {
    invitation,
    /** Those who belong to it. */
    members: rows.filter(({status}) => status === 1),
    list: {
      rows: rowsOf(rows, {username, avatar}, invitation),
      isLoading: !!wishlist && people.isLoading,
      hasFailed: !!wishlist && people.hasFailed,
      retry: () => void people.reload(),
    },
    isBusy,
    /** Loads the wishlist and its people again. */
    reload: reloadAll,
    answer: (username: string, verb: 'accept' | 'deny') =>
      invitation ? answerInvitation(invitation.code, verb) : answerRequest(username, verb),
    /** Takes somebody out. */
    remove: async (username: string) => {
      const {ok} = await send('POST', api.leaveWishlist(link.id, username), {mayBeGone: true})
      if (ok) setRows(all => all.filter(one => one.username !== username))
    },
    leave: async (id: Id) => {
      const {ok} = await send('POST', api.leaveWishlist(id), {mayBeGone: true})
      if (!ok) return false
      // Whoever has just left isn't asked whether to come in.
      setAnswered({link})
      reloadAll()
      return true
    },
  }
}
