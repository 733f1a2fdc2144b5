import type {Id} from '@/api/route'
import {data} from '../data'

/** The likes of a thing, and whether one of them is a member's own. */
export const likesOf = (me: number | undefined, kind: string, ref: Id) => {
  const likes = data.likes.filter(like => like.kind === kind && like.ref === String(ref))
  return {like: likes.some(({by}) => by === me), likes: likes.length}
}
