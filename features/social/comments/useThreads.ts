import {useRef, useState} from 'react'

import type {Comment, CommentsPage} from '@/api/records/social'
import type {Id} from '@/api/route'

/** The comments on a thing, or the replies to one of them. */
export type Thread = {
  items: readonly Comment[]
  /** The last page that came. */
  page: number
  pages: number
  isRunning: boolean
  hasFailed: boolean
  /** The replies are unfolded. */
  isOpen: boolean
  /** How many more there are than when the comment came. */
  added: number
}

const unread: Thread = {
  items: [],
  page: 0,
  pages: 1,
  isRunning: false,
  hasFailed: false,
  isOpen: false,
  added: 0,
}

type Fetch = (of: Id | undefined, page: number) => Promise<CommentsPage | undefined>

/** Loads comments and replies page by page; replies go by the id of their comment. */
export const useThreads = (fetchPage: Fetch) => {
  const [threads, setThreads] = useState<Record<string, Thread>>({'': {...unread, isRunning: true}})
  const runs = useRef(new Map<Id | undefined, object>())
  const threadOf = (of?: Id) => threads[of ?? ''] ?? unread

  const change = (of: Id | undefined, how: (thread: Thread) => Partial<Thread>) =>
    setThreads(all => {
      const key = of ?? ''
      const thread = all[key] ?? unread
      return {...all, [key]: {...thread, ...how(thread)}}
    })

  const read = async (of: Id | undefined, thread: Thread) => {
    const run = {}
    runs.current.set(of, run)
    const known = new Set(thread.items.map(({id}) => id))
    let page = thread.page + 1
    let answer = await fetchPage(of, page)
    // What was written meanwhile may have moved nothing but known comments to this page.
    while (answer && page < answer.info.total_pages && answer.items.every(({id}) => known.has(id))) {
      page += 1
      answer = await fetchPage(of, page)
    }
    const came = answer

    if (runs.current.get(of) !== run) return undefined
    change(of, now => {
      if (!came) return {isRunning: false, hasFailed: true, isOpen: !!now.items.length}
      const shown = new Set(now.items.map(({id}) => id))
      return {
        items: [...now.items, ...came.items.filter(({id}) => !shown.has(id))],
        // A removal meanwhile has taken a page back.
        page: now.page + page - thread.page,
        pages: came.info.total_pages,
        isRunning: false,
      }
    })
    // A comment that comes anew counts all its replies.
    if (of === undefined) for (const {id} of came?.items ?? []) if (!known.has(id)) change(id, () => ({added: 0}))
    return came?.info
  }

  /** Asks for the page after `thread`. */
  const load = async (of?: Id, thread = threadOf(of)) => {
    if (thread.isRunning || thread.page >= thread.pages) return undefined
    change(of, () => ({...thread, isRunning: true, hasFailed: false}))
    return read(of, thread)
  }

  return {
    threadOf,
    change,
    load,
    /** Asks for the first comments. */
    begin: () => read(undefined, unread),
    /** There is one reply more: folds them, and forgets what has come and what is still on its way. */
    restart: (of: Id) => {
      runs.current.delete(of)
      change(of, ({added}) => ({...unread, added: added + 1}))
    },
    reload: (of?: Id) => load(of, {...unread, added: threadOf(of).added}),
    remove: (of: Id | undefined, comment: Id) =>
      change(of, ({items, page, pages, added, isOpen}) => ({
        items: items.filter(({id}) => id !== comment),
        // Folded, the replies that haven't come yet can be asked for.
        isOpen: isOpen && items.length > 1,
        // The next page now begins one too late, so the last one is asked for again.
        page: page < pages ? Math.max(0, page - 1) : page,
        added: added - 1,
      })),
  }
}
