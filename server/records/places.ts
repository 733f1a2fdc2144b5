type Place = {lat: number; lng: number}

/** The towns that addresses can lie in. How a postcode begins tells which. */
const towns = [
  {id: 1, name: 'York', country: 'GB', areas: ['yo'], lat: 53.95903, lng: -1.08153},
  {id: 2, name: 'Leeds', country: 'GB', areas: ['ls'], lat: 53.79738, lng: -1.54377},
  {
    id: 3,
    name: 'London',
    country: 'GB',
    areas: ['e', 'ec', 'n', 'nw', 'se', 'sw', 'w', 'wc'],
    lat: 51.50986,
    lng: -0.11809,
  },
  {id: 4, name: 'Manchester', country: 'GB', areas: ['m'], lat: 53.47948, lng: -2.24515},
  {id: 5, name: 'Birmingham', country: 'GB', areas: ['b'], lat: 52.48048, lng: -1.89823},
  {id: 6, name: 'Bristol', country: 'GB', areas: ['bs'], lat: 51.45451, lng: -2.58791},
  {id: 7, name: 'Cardiff', country: 'GB', areas: ['cf'], lat: 51.48158, lng: -3.17909},
  {id: 8, name: 'Edinburgh', country: 'GB', areas: ['eh'], lat: 55.95325, lng: -3.18827},
  {id: 9, name: 'Glasgow', country: 'GB', areas: ['g'], lat: 55.86424, lng: -4.25181},
  {id: 10, name: 'Liverpool', country: 'GB', areas: ['l'], lat: 53.40837, lng: -2.99157},
  {id: 11, name: 'Belfast', country: 'GB', areas: ['bt'], lat: 54.59729, lng: -5.93012},
  {id: 12, name: 'Dublin', country: 'IE', areas: ['d'], lat: 53.34981, lng: -6.26031},
  {id: 13, name: 'Paris', country: 'FR', areas: ['75\\d\\d'], lat: 48.85661, lng: 2.35222},
  {id: 14, name: 'Berlin', country: 'DE', areas: ['1[0-4]\\d\\d'], lat: 52.52001, lng: 13.40495},
]

const beginsIn = (phrase: string, areas: string[]) => new RegExp(`^(${areas.join('|')})\\d`).test(phrase)

/** Where the place lies that somebody typed: a postcode, or an address with its town. */
export const placeOf = (phrase: string): Place | undefined => {
  const text = phrase.trim().toLowerCase()
  return towns.find(({areas}) => beginsIn(text, areas)) ?? towns.find(({name}) => text.includes(name.toLowerCase()))
}

export const cityOf = (country: string, postcode: string) => {
  const text = postcode.trim().toLowerCase()
  const town = towns.find(one => one.country === country && beginsIn(text, one.areas))
  return town && {id: town.id, name: town.name}
}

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
