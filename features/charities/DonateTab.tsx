import type {DonationEntitlement} from '@/api/records/charities'
import type {PublicProfile} from '@/api/records/people'
import type {Id} from '@/api/route'
import {Text} from '@/ui/Text'

export type DonateTabProps = {
  charityData: Pick<PublicProfile, 'micro_donations_url'>
  charityId: Id
  charityUsername: string
  charityCompanyName?: string
  charityLogo?: string | null
  /** The ways of giving that it offers. */
  entitlements: readonly DonationEntitlement[]
  /** Opens on the small gifts of money. */
  initShowMicroDonation?: boolean
}

/** The ways of giving to one charity, on its profile. */
export function DonateTab({charityCompanyName}: DonateTabProps) {
  return <Text type="heading">{charityCompanyName}</Text>
}
