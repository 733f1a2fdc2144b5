import type {DonationEntitlement} from '@/api/records/charities'
import type {PublicProfile} from '@/api/records/people'

type AccountKind = 'member' | 'charity' | 'school' | 'shop' | 'retailer'

type Account = Pick<PublicProfile, 'role' | 'type'>

export const kindOf = ({role, type}: Account): AccountKind => {
  if (role === 'CHARITY') return 'charity'
  if (role === 'SCHOOL') return 'school'
  if (role === 'RETAILER' || role === 'EXTERNAL_SERVICE') return type === 'SHOP' ? 'shop' : 'retailer'
  return 'member'
}

const ways = [
  'VIRTUAL_CHARITY',
  'SEND_BY_POST',
  'CHARITY_SHOPS',
  'MICRO_DONATIONS',
  'TAKE_BACKS',
  'VIRTUAL_SCHOOL',
  'SWAP',
] as const satisfies readonly DonationEntitlement[]

/** The ways of giving that an organisation offers. */
export const entitlementsOf = (profile: PublicProfile): DonationEntitlement[] => ways.filter(way => profile[way])

export type ProfileTab = 'wardrobe' | 'offers' | 'wall' | 'wishlist' | 'about_us' | 'vesk_for_good' | 'donate'

const titles: Record<ProfileTab, string> = {
  wardrobe: 'Wardrobe',
  offers: 'Shop',
  wall: 'Posts',
  wishlist: 'Wishlist',
  about_us: 'About Us',
  vesk_for_good: 'Vesk For Good',
  donate: 'Donate',
}

const keysOf = (profile: PublicProfile): ProfileTab[] => {
  switch (kindOf(profile)) {
    case 'school':
      return ['offers', 'wall', 'vesk_for_good']
    case 'retailer':
      return ['about_us', 'wall', 'vesk_for_good']
    case 'member':
      return ['wardrobe', 'wall', 'wishlist']
    default: {
      const {VIRTUAL_CHARITY, SEND_BY_POST, CHARITY_SHOPS, MICRO_DONATIONS} = profile
      const canGive = VIRTUAL_CHARITY || SEND_BY_POST || CHARITY_SHOPS || MICRO_DONATIONS
      return canGive ? ['offers', 'wall', 'donate'] : ['offers', 'wall']
    }
  }
}

/** What the profile of an account shows below its head. */
export const tabsOf = (profile: PublicProfile) => keysOf(profile).map(key => ({key, title: titles[key]}))
