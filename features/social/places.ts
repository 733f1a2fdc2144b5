import type {SocialTargetType} from '@/api/records/social'

const likePlaces = new Map([
  ['FOR_YOU', 'Shopping'],
  ['SHOPPING', 'Shopping'],
  ['PUBLIC_PROFILE', 'Public User Profile'],
  ['ITEM_CARD', 'Public User Profile'],
  ['MARKETPLACE', 'Marketplace'],
])

/** How the log calls the place of a like; `kind` only where the thing is of another kind than its neighbours. */
export const likePlace = (view: string, kind?: SocialTargetType) =>
  kind === 'socials_posts' ? 'Social' : (likePlaces.get(view) ?? view)

/** How the log calls the place of a comment. */
export const commentPlace = (view: string, place?: string) => {
  if (place === 'SOCIAL_LIST' || view === 'SOCIAL') return 'Social'
  if (place === 'PRODUCT_DETAILS') return 'User Product Details'
  if (view === 'FOR_YOU') return 'Shopping'
  return view === 'PUBLIC_PROFILE' ? 'Public User Profile' : view
}
