import type {Id} from '../route'
import type {Flag} from './common'
import type {ActiveProfile} from './profiles'
import type {Reel} from './home'
import type {TakeBack} from './takeback'
import type {ItemType} from './wardrobe'

/** One member in a list of people. */
export type UserRow = {
  id?: Id
  username: string
  avatar?: string | null
  /** How many items the member's wardrobe holds. */
  wardrobe?: number
  /** Whether the signed-in person follows the member. */
  following?: boolean
  type?: string
}

/**
 * What two members can be to each other. "following" also keeps the order in which somebody has put those they follow.
 */
export type RelationshipKind = 'followers' | 'friends' | 'following'

/** An account as others see it: a member, a shop, a charity or a school. */
export type PublicProfile = ActiveProfile & {
  /** An organisation's short name. */
  short_name?: string
  company_name?: string
  role?: 'CUSTOMER' | 'CHARITY' | 'SCHOOL' | 'RETAILER' | 'EXTERNAL_SERVICE'
  /** "SHOP" tells shops from other retailers. */
  type?: string
  background?: string | null
  bio?: string | null
  isFollowedBy?: boolean
  /** The signed-in person has asked to be friends. */
  friendRequest?: boolean
  isFriendWith?: boolean
  blocked?: boolean
  /** It has places where clothes can be dropped off; a school names its own programme. */
  takeback?: boolean | TakeBack
  VIRTUAL_CHARITY?: boolean
  SEND_BY_POST?: boolean
  CHARITY_SHOPS?: boolean
  MICRO_DONATIONS?: boolean
  TAKE_BACKS?: boolean
  VIRTUAL_SCHOOL?: boolean
  SWAP?: boolean
  micro_donations_url?: string | null
  /** Stories for the own profile. */
  guides?: Reel[]
}

/** A member or an influencer that a search found, with the first of their things. */
export type DiscoverUser = UserRow & {
  items?: {
    id: Id
    type?: ItemType
    image?: string | null
    url?: string | null
    bought?: Flag
    /** What can be done with it, such as "RESELL". */
    feature?: string | null
    feature_color?: string | null
  }[]
}
