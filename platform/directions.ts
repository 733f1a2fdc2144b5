import {Linking, Platform} from 'react-native'

/** Shows the way to a place in the phone's own maps. */
export const openDirections = (latitude: number, longitude: number) => {
  const address = Platform.OS === 'ios' ? 'maps://app?daddr=' : 'google.navigation:q='
  Linking.openURL(`${address}${latitude},${longitude}`).catch(console.log)
}
