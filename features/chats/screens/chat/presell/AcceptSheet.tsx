import {useState} from 'react'
import {StyleSheet} from 'react-native'

import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {carriersOf, type ChosenDelivery} from '@/features/offers/deliveryChoice'
import {PreSellDeliveryMethods} from '@/features/offers/PreSellDeliveryMethods'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useIsStillHere} from '@/ui/navigate'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {SheetScrollView} from '@/ui/overlay/SheetLists'
import {space} from '@/ui/theme/themed'

type Props = {
  /** The offer that is to be accepted. */
  offerId?: Id
  onAccepted: () => void
  onClose: () => void
}

const styles = StyleSheet.create({
  page: {gap: space.l, paddingHorizontal: space.page, paddingTop: space.m, paddingBottom: space.xl},
})

function Ways({offerId, onAccepted, onClose}: Props) {
  const {send, isBusy} = useServer({outlives: true})
  const isStillHere = useIsStillHere()
  const [chosen, setChosen] = useState<readonly ChosenDelivery[]>([])
  const accept = async () => {
    const body = {status: 'ACCEPTED', data: {carriers: carriersOf(chosen)}} as const
    const answer = offerId !== undefined && (await send('POST', api.changePresellStatus(offerId), {body}))
    if (!answer || !answer.ok) return
    onAccepted()
    if (isStillHere()) onClose()
  }
  return (
    <SheetScrollView contentContainerStyle={styles.page}>
      <PreSellDeliveryMethods selectedDeliveryMethods={chosen} setSelectedDeliveryMethods={setChosen} />
      <VeskButton
        title="Accept"
        fill
        disabled={!chosen.length || isBusy}
        isLoading={isBusy}
        onPress={() => void accept()}
      />
    </SheetScrollView>
  )
}

/** Asks a seller how the item can be sent, before they accept an offer for it. */
export const AcceptSheet = (props: Props) => (
  <BottomSheet label="Delivery options" isOpen={props.offerId !== undefined} onClose={props.onClose}>
    <Ways {...props} />
  </BottomSheet>
)
