import type {DonationEntitlement} from '@/api/records/charities'
import type {PublicProfile} from '@/api/records/people'
import type {Id} from '@/api/route'
import {useNavigate} from '@/ui/navigate'
import {WaysOfGiving} from './WaysOfGiving'

type DonateTabProps = {
  charityData: Pick<PublicProfile, 'micro_donations_url'>
  charityId: Id
  charityUsername: string
  charityCompanyName?: string
  charityLogo?: string | null
  /** The ways of giving that it offers. */
  entitlements: readonly DonationEntitlement[]
  /** Opens on the small gifts of money. */
  initShowMicroDonation?: boolean
  /** Hears when these stand there, which may be out of sight. */
  onMicroDonation: () => void
}

/** The ways of giving to one charity, on its profile. */
export function DonateTab({charityData, charityId, charityUsername, charityCompanyName, ...tab}: DonateTabProps) {
  const navigate = useNavigate()
  return (
    <WaysOfGiving
      kind="charity"
      recipientId={charityId}
      companyName={charityCompanyName}
      logo={tab.charityLogo}
      entitlements={tab.entitlements}
      initShowMicroDonation={!!tab.initShowMicroDonation}
      onMicroDonation={tab.onMicroDonation}
      microDonationsUrl={charityData.micro_donations_url}
      // The profile around opens its map.
      showLocations={() =>
        navigate('UserPublicProfileScreen', {username: charityUsername, showMap: true, donateDefaultTab: true})
      }
    />
  )
}
