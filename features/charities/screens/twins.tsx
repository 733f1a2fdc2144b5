import type {ScreenProps} from '@/ui/screen'
import {ActivityByType} from './activity/ActivityByType'
import {ActivityItems} from './activity/ActivityItems'
import {ChoiceList} from './choose/ChoiceList'
import {DiscoverHub} from './discover/DiscoverHub'
import {SelectItems} from './select/SelectItems'

// Each screen for charities has a twin for schools.

export const DonateDiscover = () => <DiscoverHub kind="charity" />
export const SchoolDiscover = () => <DiscoverHub kind="school" />

export const DonateDiscoverCharityList = ({route}: ScreenProps<'DonateDiscoverCharityListScreen'>) => (
  <ChoiceList kind="charity" way={route.params} />
)
export const SchoolDiscoverList = ({route}: ScreenProps<'SchoolDiscoverListScreen'>) => (
  <ChoiceList kind="school" way={route.params} />
)

export const DonateDiscoverSelectItems = ({route}: ScreenProps<'DonateDiscoverSelectItemsScreen'>) => (
  <SelectItems kind="charity" way={route.params} charityId={route.params?.charityId} />
)
export const SchoolDiscoverSelectItems = ({route}: ScreenProps<'SchoolDiscoverSelectItemsScreen'>) => (
  <SelectItems kind="school" way={route.params} schoolId={route.params?.schoolId} />
)

export const DonateActivity = ({route}: ScreenProps<'DonateActivityScreen'>) => (
  <ActivityByType kind="charity" params={route.params} />
)
export const SchoolActivity = ({route}: ScreenProps<'SchoolActivityScreen'>) => (
  <ActivityByType kind="school" params={route.params} />
)

export const DonateActivityItems = ({route}: ScreenProps<'DonateActivityItemsScreen'>) => (
  <ActivityItems kind="charity" params={route.params} />
)
export const SchoolActivityItems = ({route}: ScreenProps<'SchoolActivityItemsScreen'>) => (
  <ActivityItems kind="school" params={route.params} />
)
