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

export const place = (name: string, at: number, x: number, y: number, size: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn} ${size / 2} ${size / 2}) scale(${size / 400})">${drawn(name, `g${at}`)!.art}</g>`

const text = ({lines, ink}: Poster, x: number, y: number, size: number) =>
  `<g fill="${ink}">${lines.map((line, at) => lettered(line, x, y + at * size * 1.12, size)).join('')}</g>`

const svg = (width: number, height: number, {wall}: Poster, inside: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><rect width="${width}" height="${height}" fill="${wall}"/>${inside}</svg>`

const find = (name: string) => (Object.hasOwn(posters, name) ? posters[name] : undefined)

/** A wide banner: a few words beside two garments. */
export const banner = (name: string) => {
  const poster = find(name)
  if (!poster) return undefined
  const [first, second] = poster.garments as [string, string]
  const circle = '<circle cx="520" cy="160" r="190" fill="#fff" opacity=".38"/>'
  const words = text(poster, 44, poster.lines.length > 1 ? 150 : 176, 46)
  return svg(
    700,
    320,
    poster,
    `${circle}${place(first, 0, 352, 14, 270, -5)}${place(second, 1, 528, 126, 176, 7)}${words}`,
  )
}

/** One page of a full-screen story. */
export const story = (name: string) => {
  const poster = find(name)
  if (!poster) return undefined
  const spots = [
    [20, 300, 290, -6],
    [176, 410, 220, 8],
    [40, 570, 180, -3],
  ]
  const art = poster.garments.map((one, at) => place(one, at, ...(spots[at] as [number, number, number, number])))
  const circle = '<circle cx="200" cy="520" r="230" fill="#fff" opacity=".4"/>'
  return svg(390, 844, poster, `${circle}${art.join('')}${text(poster, 32, 160, 40)}`)
}
