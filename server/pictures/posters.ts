import {drawn} from './garments'
import {lettered} from './lettering'

type Poster = {lines: string[]; wall: string; ink: string; garments: string[]}

const posters: Record<string, Poster> = {
  'second-life': {
    lines: ['Give It a', 'Second Life'],
    wall: '#dfe9e0',
    ink: '#24513c',
    garments: ['coat-green', 'boots-brown'],
  },
  'pass-on': {
    lines: ['Sell, swap', 'or donate'],
    wall: '#dfe9e0',
    ink: '#24513c',
    garments: ['coat-green', 'boots-brown'],
  },
  discover: {
    lines: ['Discover', 'More'],
    wall: '#f3e2cd',
    ink: '#7a4322',
    garments: ['dress-orange-flowers', 'bag-brown'],
  },
  charity: {lines: ['Charities'], wall: '#d6d4fc', ink: '#3b3877', garments: ['jumper-purple-cable', 'scarf-cream']},
  retailer: {lines: ['Retailers'], wall: '#cfe3fa', ink: '#264a73', garments: ['shirt-blue-stripes', 'jeans-navy']},
  school: {lines: ['Schools'], wall: '#ffe6c2', ink: '#7d4d10', garments: ['cardigan-navy', 'trainers-white']},
  'take-back': {lines: ['Bring It', 'Back'], wall: '#f2dcd6', ink: '#7b3127', garments: ['tote-cream', 'tee-red']},
  'how-it-works': {
    lines: ['How VESK', 'Works'],
    wall: '#e6efe6',
    ink: '#24513c',
    garments: ['dress-green', 'jacket-blue'],
  },
  instagram: {lines: ['Instagram'], wall: '#f2dcd6', ink: '#7b3127', garments: ['dress-orange-flowers', 'tee-red']},
  tiktok: {lines: ['TikTok'], wall: '#dfe6f0', ink: '#2b4160', garments: ['jacket-blue', 'trainers-white']},
  'in-motion': {
    lines: ['A Coat', 'in Motion'],
    wall: '#dfe6f0',
    ink: '#2b4160',
    garments: ['coat-red', 'scarf-cream'],
  },
  wardrobe: {
    lines: ['Your whole', 'wardrobe,', 'in one place'],
    wall: '#e6efe6',
    ink: '#24513c',
    garments: ['dress-green', 'jacket-blue', 'boots-brown'],
  },
  share: {
    lines: ['Share what', 'you love'],
    wall: '#f3e2cd',
    ink: '#7a4322',
    garments: ['coat-orange', 'scarf-cream-check', 'bag-brown'],
  },
  care: {
    lines: ['Care for it,', 'pass it on'],
    wall: '#dfe6f0',
    ink: '#2b4160',
    garments: ['cardigan-navy', 'skirt-grey', 'loafers-black'],
  },
}

/** Where a garment lies in a picture. */
export type Spot = [x: number, y: number, size: number, turn: number]
type Layout = {
  width: number
  height: number
  circle: [x: number, y: number, radius: number]
  /** Where they begin, and the height around which their lines stand. */
  words: [x: number, y: number, size: number]
  spots: Spot[]
}

export const place = (name: string, at: number, [x, y, size, turn]: Spot) =>
  `<g transform="translate(${x} ${y}) rotate(${turn} ${size / 2} ${size / 2}) scale(${size / 400})">${drawn(name, `g${at}`)!.art}</g>`

const poster = (name: string, {width, height, circle: [cx, cy, r], words: [x, y, size], spots}: Layout) => {
  if (!Object.hasOwn(posters, name)) return undefined
  const {lines, wall, ink, garments} = posters[name]!
  const art = spots.flatMap((spot, at) => (garments[at] ? place(garments[at], at, spot) : []))
  // Capitals are 0.7 high, and lines 1.12 apart.
  const first = y + size * (0.35 - 0.56 * (lines.length - 1))
  const words = lines.map((line, at) => lettered(line, x, first + at * size * 1.12, size))
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><rect width="${width}" height="${height}" fill="${wall}"/><circle cx="${cx}" cy="${cy}" r="${r}" fill="#fff" opacity=".4"/>${art.join('')}<g fill="${ink}">${words.join('')}</g></svg>`
}

/** A wide banner: a few words beside two garments. */
export const banner = (name: string) =>
  poster(name, {
    width: 700,
    height: 320,
    circle: [520, 160, 190],
    words: [44, 160, 46],
    spots: [
      [352, 14, 270, -5],
      [528, 126, 176, 7],
    ],
  })

/** A banner so low that the garments lie side by side. */
export const strip = (name: string) =>
  poster(name, {
    width: 700,
    height: 155,
    circle: [566, 78, 200],
    words: [44, 78, 46],
    spots: [
      [398, -3, 160, -6],
      [532, -3, 160, 6],
    ],
  })

/** A few words above two garments. */
export const square = (name: string) =>
  poster(name, {
    width: 400,
    height: 400,
    circle: [226, 268, 158],
    words: [28, 66, 38],
    spots: [
      [74, 112, 266, -5],
      [222, 232, 162, 6],
    ],
  })

/** One page of a full-screen story. */
export const story = (name: string) =>
  poster(name, {
    width: 390,
    height: 844,
    circle: [200, 520, 230],
    words: [32, 190, 40],
    spots: [
      [20, 300, 290, -6],
      [176, 410, 220, 8],
      [40, 570, 180, -3],
    ],
  })
