import type {Looks} from '@/testing/look'
import type {CharitiesRoutes} from './routes'

export const looks: Looks<CharitiesRoutes> = {
  DonateDiscoverScreen: {},
  SchoolDiscoverScreen: {},
  DonateDiscoverCharityListScreen: {params: {entitlement: 'VIRTUAL_CHARITY'}},
  SchoolDiscoverListScreen: {},
  DonateDiscoverSelectItemsScreen: {
    params: {entitlement: 'VIRTUAL_CHARITY', charityId: 30},
    also: {'by post': {params: {entitlement: 'SEND_BY_POST', charityId: 30}}},
  },
  SchoolDiscoverSelectItemsScreen: {params: {entitlement: 'VIRTUAL_SCHOOL', schoolId: 35}},
  DonateDiscoverPublishOfferScreen: {
    params: {productId: 102, selectedDonationType: 'VIRTUAL_CHARITY', charityId: 30, stepNumber: 3},
  },
  DonateDiscoverDonateItemsNotInWardrobeScreen: {params: {entitlement: 'SEND_BY_POST', charityId: 30}},
  DonateActivityScreen: {},
  SchoolActivityScreen: {},
  DonateActivityItemsScreen: {params: {entitlement: 'SEND_BY_POST', active: true, title: 'Donations'}},
  SchoolActivityItemsScreen: {params: {entitlement: 'SWAP', active: true, title: 'Swap'}},
  CouponsListScreen: {
    also: {unlocked: {press: ['Unlocked']}, 'nothing unlocked': {member: 'eve', press: ['Unlocked']}},
  },
  CouponDetailsScreen: {params: {id: 1}},
}
