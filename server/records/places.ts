type Place = {lat: number; lng: number}

const places: Record<string, Place> = {
  london: {lat: 51.50986, lng: -0.11809},
  york: {lat: 53.95903, lng: -1.08153},
  leeds: {lat: 53.79738, lng: -1.54377},
  manchester: {lat: 53.47948, lng: -2.24515},
}
// The first letters of a postcode name its town.
const areas = {wc: 'london', ec: 'london', sw: 'london', yo: 'york', ls: 'leeds', m: 'manchester'}

const nameOfPlace = (phrase: string) => {
  const text = phrase.trim().toLowerCase()
  const area = Object.entries(areas).find(([letters]) => new RegExp(`^${letters}\\d`).test(text))
  return Object.keys(places).find(name => (area?.[1] ?? text).includes(name))
}

/** Where the place lies that somebody typed: a postcode, or an address with its town. */
export const placeOf = (phrase: string): Place | undefined => places[nameOfPlace(phrase) ?? '']

/** The towns that addresses can lie in. */
export const cities = [
  {id: 1, name: 'York'},
  {id: 2, name: 'Leeds'},
  {id: 3, name: 'London'},
  {id: 4, name: 'Manchester'},
]
export const cityOf = (postcode: string) => cities.find(({name}) => name.toLowerCase() === nameOfPlace(postcode))

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** Between two places, in kilometres. */
export const distance = (one: Place, other: Place) => {
  const height = radians(other.lat - one.lat)
  const width = radians(other.lng - one.lng) * Math.cos(radians((one.lat + other.lat) / 2))
  return 6371 * Math.hypot(height, width)
}

/** Those of some points that lie near the place that somebody typed, the nearest first. */
export const pointsNear = <P extends Place>(phrase: string, points: P[], radius = Infinity, limit = Infinity) => {
  const here = placeOf(phrase)
  if (!here) return []
  return points
    .map(point => ({...point, distance: Number(distance(here, point).toFixed(1)), distance_unit: 'km'}))
    .filter(point => point.distance <= radius)
    .sort((one, other) => one.distance - other.distance)
    .slice(0, limit)
}
