import {api} from '@/api/worker'

export type Kind = 'charity' | 'school'

/** How giving to charities and giving to schools differ. */
export const kinds = {
  charity: {
    /** As analytics call it. */
    place: 'Charity',
    tileTap: 'donate_donation_type',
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
    activity: api.getDonateActivity,
    activityItems: api.getDonateActivityItems,
  },
  school: {
    place: 'School',
    tileTap: 'schools_donation_type',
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
    activity: api.getSchoolsActivity,
    activityItems: api.getSchoolsActivityItems,
  },
}
