import {View} from 'react-native'

import {SwitchRow} from '@/ui/forms/SwitchRow'
import {Loaded} from '@/ui/lists/Loaded'
import {themed} from '@/ui/theme/themed'
import {useConsents} from './useConsents'

const useStyles = themed(theme => ({
  // The switches come first, one below the other.
  inPanel: {flexDirection: 'row-reverse', justifyContent: 'flex-end'},
  // The words come first there, and the switches stand in line.
  onPage: {
    justifyContent: 'space-between',
    minHeight: 60,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderBottomColor,
  },
}))

const switches = [
  {name: 'push_notifications', label: 'Push Notifications'},
  {name: 'marketing_communication', label: 'Marketing Communication'},
  {name: 'geolocation', label: 'Precise Geolocation Data'},
] as const

export function AccountNotifications({isPage}: {isPage?: boolean}) {
  const styles = useStyles()
  const {consents, toggle} = useConsents()
  return (
    <Loaded record={consents} isFresh isPart>
      {values => (
        <View>
          {switches.map(({name, label}) => (
            <SwitchRow
              key={name}
              label={label}
              value={!!values[name]}
              style={isPage ? styles.onPage : styles.inPanel}
              onPress={() => toggle(name)}
            />
          ))}
        </View>
      )}
    </Loaded>
  )
}
