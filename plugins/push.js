// The push service would open a notification's link in the browser, above the screen that the app shows for it.
const {AndroidConfig, withAndroidManifest, withInfoPlist} = require('expo/config-plugins')

module.exports = config => {
  config = withInfoPlist(config, c => {
    c.modResults.OneSignal_suppress_launch_urls = true
    return c
  })
  return withAndroidManifest(config, c => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(c.modResults)
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(app, 'com.onesignal.suppressLaunchURLs', 'true')
    return c
  })
}
