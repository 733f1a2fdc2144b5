type Place = {lat: number; lng: number}

const places: Record<string, Place> = {
  london: {lat: 51.50986, lng: -0.11809},
  york: {lat: 53.95903, lng: -1.08153},
  leeds: {lat: 53.79738, lng: -1.54377},
  manchester: {lat: 53.47948, lng: -2.24515},
}
// The first letters of a postcode name its town.
const areas = {wc: 'london', ec: 'london', sw: 'london', yo: 'york', ls: 'leeds', m: 'manchester'}

/** Where the place lies that somebody typed: a town or a postcode. */
export const placeOf = (phrase: string): Place | undefined => {
  const text = phrase.trim().toLowerCase()
  const area = Object.entries(areas).find(([letters]) => new RegExp(`^${letters}\\d`).test(text))
  return Object.entries(places).find(([name]) => name === (area?.[1] ?? text))?.[1]
}

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** Between two places, in kilometres. */
export const distance = (one: Place, other: Place) => {
  const height = radians(other.lat - one.lat)
  const width = radians(other.lng - one.lng) * Math.cos(radians((one.lat + other.lat) / 2))
  return 6371 * Math.hypot(height, width)
}
