import {api} from '@/api/table'
import {getCharityDonationTypes, getSchoolOptionTypes} from '@/store/veskState'

export type Kind = 'charity' | 'school'

/** How giving to charities and giving to schools differ. */
export const kinds = {
  charity: {
    /** As analytics call it. */
    place: 'Charity',
    tileTap: 'donate_donation_type',
    tiles: 'charityDonationTypes',
    tilesError: 'charityDonationTypesError',
    loadTiles: getCharityDonationTypes,
    /** They are asked for only once. */
    keepsTiles: true,
    tabTap: 'donate_tab',
    list: api.getCharityList,
    search: 'Search for charity',
    /** The last ones found stay on show while others are searched for. */
    keepsFound: true,
    shop: {
      variant: {isCharityMarketplace: true},
      title: 'Virtual Charity Shop',
      about: 'Shop clothes donated to charities by VESK users. 100% of the proceeds go to charity.',
    },
    gift: 'charities',
    activity: api.getDonateActivity,
    activityScreen: 'DonateActivityScreen',
    activityItems: api.getDonateActivityItems,
    activityItemsScreen: 'DonateActivityItemsScreen',
    /** What one gave stands on the panel's colour, and what one still gives is green there. */
    isOnPanel: false,
  },
  school: {
    place: 'School',
    tileTap: 'schools_donation_type',
    tiles: 'schoolOptionTypes',
    tilesError: 'schoolOptionTypesError',
    loadTiles: getSchoolOptionTypes,
    keepsTiles: false,
    tabTap: 'schools_tab',
    list: api.getSchoolList,
    search: 'Search for school',
    keepsFound: false,
    shop: {
      variant: {isSchoolMarketplace: true},
      title: 'VESK School Shop',
      about:
        'Shop clothes donated to schools by VESK users. 100% of the proceeds go to school or the supported charity.',
    },
    gift: 'schools',
    activity: api.getSchoolsActivity,
    activityScreen: 'SchoolActivityScreen',
    activityItems: api.getSchoolsActivityItems,
    activityItemsScreen: 'SchoolActivityItemsScreen',
    isOnPanel: true,
  },
} as const
