import type {DonationTypeTile} from '@/api/records/charities'
import type {PublicProfile} from '@/api/records/people'
import type {Id} from '@/api/route'
import type {useNavigate, useOpenLink} from '@/ui/navigate'
import type {Kind} from './kinds'

/** Where the tiles stand. On an organisation's own profile that one receives what is given. */
export type TileHost = {
  kind: Kind
  recipientId?: Id
  /** The charity's own page for small gifts of money. */
  microDonationsUrl?: string | null
  /** What a school takes back, and which kind of organisation does. */
  takeBack?: PublicProfile['takeback']
  takeBackType?: string
  showMicroDonation?: () => void
  showLocations?: () => void
}
type Ways = {navigate: ReturnType<typeof useNavigate>; openLink: ReturnType<typeof useOpenLink>}
type Open = (tile: DonationTypeTile, host: TileHost, ways: Ways) => void

const followLink: Open = ({link}, _, {openLink}) => {
  if (link?.screen) openLink(link.screen)
}

const openCharityTile: Open = (tile, host, ways) => {
  const {navigate} = ways
  const {recipientId: charityId, microDonationsUrl: url, showMicroDonation, showLocations} = host
  const {entitlement} = tile
  const way = {entitlement, selectedDonationType: tile.title}
  const choose = () => navigate('DonateDiscoverCharityListScreen', way)

  if (entitlement === 'TAKE_BACKS') navigate('MapScreen', {type: 'CHARITY'})
  else if (entitlement === 'MICRO_DONATIONS' && url)
    navigate('ExternalProductCartScreen', {
      selectedItem: {url},
      sessionActionView: 'DONATE_MICRODONATIONS',
      hideBottomBar: true,
    })
  else if (entitlement === 'MICRO_DONATIONS') (showMicroDonation ?? choose)()
  else if (entitlement === 'CHARITY_SHOPS') (showLocations ?? choose)()
  else if (entitlement === 'VIRTUAL_CHARITY' && !charityId) choose()
  else if (entitlement === 'VIRTUAL_CHARITY')
    navigate('DonateDiscoverSelectItemsScreen', {...way, charityId, stepNumber: 1})
  else if (entitlement === 'SEND_BY_POST') navigate('DonateDiscoverSelectItemsScreen', {...way, charityId})
  else if (!entitlement && tile.free_shipping)
    navigate('DonateDiscoverSelectItemsScreen', {...way, charityId, freeShipping: true})
  else followLink(tile, host, ways)
}

const openSchoolTile: Open = (tile, host, ways) => {
  const {navigate} = ways
  const {recipientId: schoolId, takeBack, takeBackType, showMicroDonation} = host
  const {entitlement} = tile
  const way = {entitlement, selectedDonationType: tile.title}
  const choose = () => navigate('SchoolDiscoverListScreen', way)

  if (entitlement === 'TAKE_BACKS')
    navigate('TakeBackDetailsScreen', {
      entitlement,
      takeBackType: takeBackType || 'SCHOOL',
      takeBack: typeof takeBack === 'object' ? takeBack : null,
    })
  else if (entitlement === 'MICRO_DONATIONS') (showMicroDonation ?? choose)()
  else if (entitlement === 'VIRTUAL_SCHOOL' && schoolId)
    navigate('SchoolDiscoverSelectItemsScreen', {...way, schoolId, stepNumber: 1})
  else if (entitlement === 'VIRTUAL_SCHOOL' || entitlement === 'SWAP') choose()
  else followLink(tile, host, ways)
}

/** Leads from a way of giving to its next step. */
export const openTile: Open = (tile, host, ways) =>
  (host.kind === 'charity' ? openCharityTile : openSchoolTile)(tile, host, ways)
