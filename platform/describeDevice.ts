import {userAgent} from './device'

// Browsers name the ones that they descend from, too: the first match of this order is the real one.
const browsers = {
  Edg: 'Edge',
  OPR: 'Opera',
  SamsungBrowser: 'Samsung Internet',
  Firefox: 'Firefox',
  Chrome: 'Chrome',
  Version: 'Safari',
}
const browser = () => {
  for (const [mark, name] of Object.entries(browsers)) {
    const found = RegExp(`\\b${mark}/([\\d.]+)`).exec(userAgent)
    if (found) return `${name} ${found[1]}`
  }
  return ''
}

const types = ['desktop', 'mobile', 'tablet', 'desktop', 'smarttv']
const joined = (...words: (string | null)[]) => words.filter(Boolean).join(' ')

/** The running device in words. Loaded late, because the browser's half brings a big parser. */
export const describeDevice = async () => {
  const Device = await import('expo-device')
  return {
    device_os: joined(Device.osName, Device.osVersion),
    device_type: types[Device.deviceType ?? 0] ?? 'desktop',
    device_model: joined(Device.manufacturer, Device.modelName),
    device_browser: browser(),
  }
}
