import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {Loaded} from '@/ui/lists/Loaded'
import {ConfirmModal} from '@/ui/overlay/ConfirmModal'
import {NetworkRow} from './NetworkRow'
import {shownNetworks, type Network} from './networks'
import {useConnectNetwork} from './useConnectNetwork'

const styles = StyleSheet.create({rows: {overflow: 'hidden'}})

/** The accounts of other networks that are connected to the own one. */
export function SocialMedia() {
  const socials = useRecord(api.activeSocials)
  const [asked, setAsked] = useState<{network: Network; isLinked: boolean}>()
  const {connect, disconnect, page} = useConnectNetwork(() => void socials.reload())

  const question = asked?.isLinked
    ? {mainText: 'Are you sure?'}
    : {
        title: `"VESK" wants to access to your "${asked?.network}.com" account.`,
        mainText: 'This will allow VESK view and read information from your public profile',
      }
  return (
    <>
      <Loaded record={socials} isPart>
        {({active_socials: linked}) => (
          <View style={styles.rows}>
            {shownNetworks(linked).map(network => {
              const isLinked = linked.includes(network)
              return (
                <NetworkRow
                  key={network}
                  network={network}
                  isLinked={isLinked}
                  onPress={() => setAsked({network, isLinked})}
                />
              )
            })}
          </View>
        )}
      </Loaded>
      {asked && (
        <ConfirmModal
          {...question}
          onSubmit={() => (asked.isLinked ? disconnect : connect)(asked.network)}
          onCancel={() => setAsked(undefined)}
        />
      )}
      {page}
    </>
  )
}
