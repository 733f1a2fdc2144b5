import type {SocialFeedBlock, SocialFeedItem} from '@/api/records/social-feed'
import type {Params, RouteName} from '@/ui/screen'

/** A screen and its parameters, as a link has them. */
export type Way = {screen: string; params?: object}
const to = <Name extends RouteName>(screen: Name, params: Params<Name>): Way => ({screen, params})

/** To whose block it is: members have a profile, accounts of other networks a card. */
export const wayToAuthor = ({user = {}}: Pick<SocialFeedBlock, 'user'>): Way | undefined => {
  const {id, type, username = '', avatar, following} = user
  if (type === 'VESK') return to('UserProfileScreen', {username})
  return type && id
    ? to('SocialProfileScreen', {userId: id, username, avatar: avatar ?? undefined, following})
    : undefined
}

/** The page that sells it. */
export const wayToShop = (item: SocialFeedItem): Way => {
  const {url, link, image: img, price_currency: currency} = item
  return to('ExternalProductCartScreen', {selectedItem: {...item, url: url ?? link?.path ?? undefined, img, currency}})
}

/** To what a picture shows. */
export const wayToItem = (item: SocialFeedItem, {user}: Pick<SocialFeedBlock, 'user'>): Way | undefined => {
  const {id, type, sub_type, link_type, link} = item
  if (type === 'SOCIAL_POST' && sub_type === 'USER')
    return to('UserProfileScreen', {username: user?.username ?? '', postId: id, tab: 'POSTS'})
  if (type === 'SOCIAL_POST' || link_type === 'EXTERNAL') return wayToShop(item)
  return link_type === 'INSIDE' && link?.screen ? {screen: link.screen, params: link.params} : undefined
}
