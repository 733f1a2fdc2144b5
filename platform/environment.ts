import {getLocales} from 'expo-localization'
import {Dimensions} from 'react-native'

/** Where and on what the app runs at this moment. */
export const environment = () => {
  const {width, height} = Dimensions.get('screen')
  return {
    timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
    screen_width: width,
    screen_height: height,
    language: getLocales()[0]?.languageTag,
  }
}
