import type {DonationTypeTile} from '@/api/records/charities'
import {openTile, type TileHost} from './openTile'

const tile = (entitlement: DonationTypeTile['entitlement'], rest: Partial<DonationTypeTile> = {}) => ({
  id: 1,
  title: 'Give',
  entitlement,
  ...rest,
})
const charity: TileHost = {kind: 'charity'}
const school: TileHost = {kind: 'school'}
const way = (entitlement: DonationTypeTile['entitlement']) => ({entitlement, selectedDonationType: 'Give'})

test.each<[string, DonationTypeTile, TileHost, unknown[]]>([
  [
    'a page of its own wins over the panel',
    tile('MICRO_DONATIONS'),
    {...charity, microDonationsUrl: 'https://gift.example.test', showMicroDonation: () => {}},
    [
      'ExternalProductCartScreen',
      {
        selectedItem: {url: 'https://gift.example.test'},
        sessionActionView: 'DONATE_MICRODONATIONS',
        hideBottomBar: true,
      },
    ],
  ],
  [
    'nobody receives the money yet',
    tile('MICRO_DONATIONS'),
    charity,
    ['DonateDiscoverCharityListScreen', way('MICRO_DONATIONS')],
  ],
  [
    'a sale for a chosen charity is the first step',
    tile('VIRTUAL_CHARITY'),
    {...charity, recipientId: 30},
    ['DonateDiscoverSelectItemsScreen', {...way('VIRTUAL_CHARITY'), charityId: 30, stepNumber: 1}],
  ],
  [
    'a parcel needs no charity yet',
    tile('SEND_BY_POST'),
    charity,
    ['DonateDiscoverSelectItemsScreen', {...way('SEND_BY_POST'), charityId: undefined}],
  ],
  [
    'free post without a code',
    tile(null, {free_shipping: true}),
    charity,
    ['DonateDiscoverSelectItemsScreen', {...way(null), charityId: undefined, freeShipping: true}],
  ],
  [
    'a tile that only leads on',
    tile(null, {link: {screen: 'DonateActivityScreen'}}),
    charity,
    ['DonateActivityScreen'],
  ],
  ['a tile that leads nowhere', tile('SWAP'), charity, []],
  [
    'a school takes things back without a programme of its own',
    tile('TAKE_BACKS'),
    {...school, takeBack: true},
    ['TakeBackDetailsScreen', {entitlement: 'TAKE_BACKS', takeBackType: 'SCHOOL', takeBack: null}],
  ],
  [
    'a swap begins with the school',
    tile('SWAP'),
    {...school, recipientId: 35},
    ['SchoolDiscoverListScreen', way('SWAP')],
  ],
])('%s', (_, pressed, host, expected) => {
  const opened: unknown[] = []
  const open = (...target: unknown[]) => void opened.push(...target)
  openTile(pressed, host, {navigate: open, openLink: open})
  expect(opened).toEqual(expected)
})
