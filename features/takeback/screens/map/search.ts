import type {TakeBackPoint} from '@/api/records/takeback'
import type {Id, Query} from '@/api/route'
import type {Point, Region} from '@/platform/mapParts'

/** Where both maps begin: the middle of London. */
export const start: Point = [-0.11809196323156357, 51.50986495103011]
export const startZoom = 12
export const startWidth = 0.1
const kilometresPerDegree = 111.045

/** Whom the points take clothes for. Without a type they are of all types. */
export type Filter = {type?: string; programme?: Id}
/** Until the map has moved, nobody knows how wide it is. */
export type Area = Pick<Region, 'center'> & {width?: number}

/** The name of a type; "ALL" is none. */
export const typeOf = (name?: string | null) => (name && name !== 'ALL' ? name : undefined)

/** Asks for the points around the middle of an area. */
export const areaQuery = ({center: [lng, lat], width}: Area, {type, programme}: Filter): Query => ({
  lat,
  lng,
  distance: (width || startWidth) * kilometresPerDegree,
  limit: 60,
  unit: 'km',
  take_back_type: type,
  take_back_id: programme,
})

export const placeOf = ({lat, lng}: Pick<TakeBackPoint, 'lat' | 'lng'>): Point => [Number(lng), Number(lat)]

/** Whether the map follows the user there. Elsewhere are no points. */
export const isInBritain = ([lng, lat]: Point) =>
  lat >= 50.10319 && lat <= 60.15456 && lng >= -7.64133 && lng <= 1.75159

/** What somebody typed, as a place is written: "sw1a 1aa" is "SW1A 1AA", "leeds" is "Leeds". */
export const placeNamed = (phrase: string) =>
  phrase
    .split(' ')
    .map(word => (/\d/.test(word) ? word.toUpperCase() : word.charAt(0).toUpperCase() + word.slice(1)))
    .join(' ')

/** A point as analytics hears of it. */
export const nameOf = ({description, address, postcode, city}: Partial<TakeBackPoint>) =>
  [description, address, postcode, city].filter(Boolean).join(' ')
