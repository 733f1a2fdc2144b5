import type {Point} from './mapParts'

/** Where the device is; nothing if it doesn't know, or mustn't tell. */
export const readPosition = async (): Promise<Point | undefined> => {
  const {getCurrentPositionAsync, requestForegroundPermissionsAsync} = await import('expo-location')
  const {granted} = await requestForegroundPermissionsAsync()
  if (!granted) return undefined
  const read = getCurrentPositionAsync().then(
    ({coords}): Point => [coords.longitude, coords.latitude],
    () => undefined,
  )
  return read
}
