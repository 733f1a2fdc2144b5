import type {DonationEntitlement} from '@/api/records/charities'
import type {PublicProfile} from '@/api/records/people'
import type {Id} from '@/api/route'
import {WaysOfGiving} from './WaysOfGiving'

type VeskForGoodTabProps = {
  schoolId: Id
  schoolCompanyName?: string
  schoolLogo?: string | null
  /** Its programme for what is dropped off. */
  takeBack?: PublicProfile['takeback']
  /** The kind of organisation. */
  takeBackType?: string
  /** The ways of giving that it offers. */
  entitlements: readonly DonationEntitlement[]
  /** Opens on the small gifts of money. */
  initShowMicroDonation?: boolean
  /** Hears when these stand there, which may be out of sight. */
  onMicroDonation: () => void
}

/** The ways of giving to one school or retailer, on its profile. */
export function VeskForGoodTab({schoolId, schoolCompanyName, schoolLogo, ...tab}: VeskForGoodTabProps) {
  return (
    <WaysOfGiving
      kind="school"
      recipientId={schoolId}
      companyName={schoolCompanyName}
      logo={schoolLogo}
      entitlements={tab.entitlements}
      initShowMicroDonation={!!tab.initShowMicroDonation}
      onMicroDonation={tab.onMicroDonation}
      takeBack={tab.takeBack}
      takeBackType={tab.takeBackType}
    />
  )
}
