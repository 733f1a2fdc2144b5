import {Linking} from 'react-native'

/** Hears each address that opens the app, the one that started it first. */
export const onLink = (opened: (url: string) => void) => {
  void Linking.getInitialURL().then(url => url && opened(url))
  Linking.addEventListener('url', ({url}) => opened(url))
}
