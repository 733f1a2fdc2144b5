import type {WishlistAccessRow} from '@/api/records/wishlists'
import type {Params} from '@/ui/screen'

type Link = Pick<Params<'WishlistCollectionScreen'>, 'invitationCode' | 'invitationStatus'>
/** What the viewer has said to the invitation of a link; nothing once it no longer counts. */
export type Answered = {link: Link; status?: 1 | -1}
/** Without a status it asks nothing. */
export type Invitation = {code: string; status?: WishlistAccessRow['status']}

/** The invitation that the screen was opened with. Whoever belongs to the wishlist already needs none. */
export const invitationIn = (link: Link, belongs: boolean, answered?: Answered): Invitation | undefined => {
  const {invitationCode: code, invitationStatus} = link
  if (!code) return undefined
  if (answered?.link === link) return answered.status && {code, status: answered.status}
  // Only an answer given here says that the viewer has accepted.
  const status = ([0, -1] as const).find(one => one === Number(invitationStatus))
  return belongs ? undefined : {code, status}
}

const question = 'Would you like to accept this invitation to join this Shared Wishlist on VESK Wardrobe?'

type Viewer = {username: string; avatar?: string | null}

/** The people of a wishlist, below the question whether the viewer would like to be one of them. */
export const rowsOf = (
  people: readonly WishlistAccessRow[],
  {username, avatar}: Viewer,
  invitation?: Invitation,
): readonly WishlistAccessRow[] => {
  const status = invitation?.status
  if (status === undefined) return people
  const row = {id: 10_000_000, status, type: 'ALL', username, avatar, text: question} as const
  return [row, ...people.filter(one => one.username !== username)]
}

/** What the viewer can do about somebody in the list, or reads there. */
export const controlsFor = (
  {type, status, username}: WishlistAccessRow,
  {isAuthor, isInvited, me}: {isAuthor: boolean; isInvited: boolean; me?: string},
) => {
  if (type === 'OWNER') return {label: 'Owner'}
  const isOwn = username === me
  if (status === 0 && (isAuthor || (isInvited && isOwn))) return {answers: true}
  if (!isAuthor && !isOwn) return {}
  return {label: status === 1 ? 'Accepted' : 'Denied', more: isAuthor && !isInvited}
}
