import {drawn} from './garments'
import {place, type Spot} from './posters'

/** What is worn above, below, on the feet and in the hand. */
export const spots: Spot[] = [
  [6, 14, 278, -4],
  [146, 176, 258, 3],
  [18, 342, 166, -6],
  [284, 26, 112, 8],
]

/** Garments laid out on a canvas, from a name such as "coat-grey_jeans-navy_boots-brown". */
export const outfit = (name: string) => {
  const garments = name.split('_')
  if (garments.length > spots.length || !garments.every(one => drawn(one))) return undefined
  const [above, below = '', ...others] = garments.map((one, at) => place(one, at, spots[at]!))
  // The canvas has this ground, and so have the places that show an outfit whole.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 520"><rect width="400" height="520" fill="#f4f3f0"/>${below}${above}${others.join('')}</svg>`
}
