import type {ListedItem} from '@/api/records/items'
import type {Id} from '@/api/route'
import {data} from '../data'
import type {Vote} from '../fixtures/votes'

/** How members voted on a thing, and how one of them did. */
export const votesOn = (me: number | undefined, kind: Vote['kind'], ref: Id) => {
  const votes = data.votes.filter(vote => vote.kind === kind && vote.ref === String(ref))
  const count = (rate: number) => votes.filter(vote => vote.rate === rate).length
  return {
    vote: votes.find(({by}) => by === me)?.rate ?? null,
    vote_stats: {up: count(1), down: count(0)},
  } satisfies Pick<ListedItem, 'vote' | 'vote_stats'>
}
