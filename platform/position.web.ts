import type {Point} from './mapParts'

/** Where the device is; nothing if it doesn't know, or mustn't tell. */
export const readPosition = () =>
  new Promise<Point | undefined>(resolve => {
    // Pages that came without a secure connection have no such service.
    if (!navigator.geolocation) return resolve(undefined)
    navigator.geolocation.getCurrentPosition(
      ({coords}) => resolve([coords.longitude, coords.latitude]),
      () => resolve(undefined),
    )
  })
