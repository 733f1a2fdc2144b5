import type {Looks} from '@/testing/look'
import type {CharitiesRoutes} from './routes'

export const looks: Looks<CharitiesRoutes> = {
  DonateDiscoverScreen: {also: {shop: {press: ['Shop']}}},
  SchoolDiscoverScreen: {},
  DonateDiscoverCharityListScreen: {params: {entitlement: 'VIRTUAL_CHARITY'}},
  SchoolDiscoverListScreen: {params: {entitlement: 'VIRTUAL_SCHOOL'}},
  DonateDiscoverSelectItemsScreen: {
    params: {entitlement: 'VIRTUAL_CHARITY', charityId: 30},
    also: {'by post': {params: {entitlement: 'SEND_BY_POST', charityId: 30}}},
  },
  SchoolDiscoverSelectItemsScreen: {params: {entitlement: 'VIRTUAL_SCHOOL', schoolId: 35}},
  DonateDiscoverPublishOfferScreen: {
    params: {productId: 102, selectedDonationType: 'Resell for charity', charityId: 30, stepNumber: 3},
  },
  DonateDiscoverDonateItemsNotInWardrobeScreen: {params: {entitlement: 'SEND_BY_POST', charityId: 30}},
  DonateActivityScreen: {},
  SchoolActivityScreen: {},
  DonateActivityItemsScreen: {
    params: {entitlement: 'SEND_BY_POST', active: true, title: 'Donations'},
    also: {
      sales: {params: {entitlement: 'RESELL_FOR_CHARITY', active: true, title: 'Sales'}},
      money: {params: {entitlement: 'MICRO_DONATION', active: false, title: 'Micro-donation'}},
      'no money': {member: 'eve', params: {entitlement: 'MICRO_DONATION', active: false, title: 'Micro-donation'}},
    },
  },
  SchoolActivityItemsScreen: {params: {entitlement: 'RESELL_FOR_SCHOOL', active: true, title: 'Sales'}},
  CouponsListScreen: {
    also: {unlocked: {press: ['Unlocked']}, 'nothing unlocked': {member: 'eve', press: ['Unlocked']}},
  },
  CouponDetailsScreen: {params: {id: 1}},
}
