import {useRef, useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import type {DonationEntitlement} from '@/api/records/charities'
import type {Id} from '@/api/route'
import {useLayer} from '@/ui/overlay/useLayer'
import {space} from '@/ui/theme/themed'
import {DonationTypes} from './DonationTypes'
import {kinds} from './kinds'
import {MicroDonationPanel} from './micro/MicroDonationPanel'
import type {TileHost} from './openTile'

const styles = StyleSheet.create({panel: {padding: space.page}})

type Props = TileHost & {
  recipientId: Id
  companyName?: string
  logo?: string | null
  entitlements: readonly DonationEntitlement[]
  /** Opens on the small gifts of money. */
  initShowMicroDonation?: boolean
  /** Hears when these stand there, which may be out of sight. */
  onMicroDonation: () => void
}

function Panel({onShown, children}: {onShown: () => void; children: ReactNode}) {
  const isTold = useRef(false)
  const tell = () => {
    // Its height changes with what is typed.
    if (!isTold.current) onShown()
    isTold.current = true
  }
  return (
    <View style={styles.panel} onLayout={tell}>
      {children}
    </View>
  )
}

/** How to give to one organisation: the ways that it offers, or one of them opened. */
export function WaysOfGiving({companyName, logo, initShowMicroDonation = false, onMicroDonation, ...host}: Props) {
  const [isMicroDonation, setIsMicroDonation] = useState(initShowMicroDonation)
  // Who was led here from elsewhere goes back there.
  useLayer(isMicroDonation && !initShowMicroDonation ? () => setIsMicroDonation(false) : undefined)
  if (!isMicroDonation) return <DonationTypes {...host} showMicroDonation={() => setIsMicroDonation(true)} />
  return (
    <Panel onShown={onMicroDonation}>
      <MicroDonationPanel
        id={host.recipientId}
        companyName={companyName}
        logo={logo}
        type={kinds[host.kind].gift}
        handleGoBack={() => setIsMicroDonation(false)}
      />
    </Panel>
  )
}
