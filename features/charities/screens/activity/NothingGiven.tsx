import type {DonationActivityType} from '@/api/records/charities'
import {boxDrawing} from '@/ui/icons/drawings'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {useNavigate} from '@/ui/navigate'
import type {Kind} from '../../kinds'
import {MicroDonationPanel} from '../../micro/MicroDonationPanel'

type Props = {
  kind: Kind
  entitlement: DonationActivityType
  /** A gift of money was made here. */
  microDonationSuccessCallback: () => void
}

/** Stands where nothing has been given in one way, and leads to it. */
export function NothingGiven({kind, entitlement, microDonationSuccessCallback}: Props) {
  const navigate = useNavigate()
  if (entitlement === 'MICRO_DONATION')
    return <MicroDonationPanel microDonationSuccessCallback={microDonationSuccessCallback} />

  const isCharity = kind === 'charity'
  const way =
    entitlement === 'SEND_BY_POST'
      ? {
          description: 'Get a free shipping label to send your clothes to charity today!',
          btnText: 'Start Now',
          onClick: () => (isCharity ? navigate('MapScreen', {type: 'CHARITY'}) : navigate('TakeBackDetailsScreen')),
        }
      : entitlement === (isCharity ? 'RESELL_FOR_CHARITY' : 'RESELL_FOR_SCHOOL')
        ? {
            description: `Resell items from your wardrobe and raise money for the ${kind} of your choice`,
            btnText: 'Donate Now',
            onClick: () =>
              isCharity
                ? navigate('DonateDiscoverCharityListScreen', {entitlement: 'RESELL_FOR_CHARITY'})
                : navigate('SchoolDiscoverListScreen', {
                    entitlement: 'VIRTUAL_SCHOOL',
                    selectedDonationType: 'Resell for School',
                  }),
          }
        : undefined
  return <EmptyListPlaceholder icon={boxDrawing} title="You haven’t donated anything yet" {...way} />
}
