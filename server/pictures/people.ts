import {mix} from './tones'

const skins = ['#f2cfb4', '#e6b491', '#c98f68', '#9a6646', '#6d4632']
const hairs = ['#2c2422', '#4a3026', '#7a4c2c', '#b98a52', '#a5472c', '#8d8a88']
const tops = ['#5f7f68', '#6486ad', '#b8433c', '#dfae48', '#3a4966', '#c9764a', '#8a6f9e', '#eadfc9']
const walls = ['#dfe7dc', '#e9ddd0', '#d9e2ea', '#efe3cf', '#e6dcea', '#f0dcd6']

// Long hair falls behind the shoulders, the rest lies on the head.
const cuts: {back?: string; front: string}[] = [
  {
    back: 'M52 92C48 40 152 40 148 92L154 150C140 160 60 160 46 150Z',
    front: 'M62 88C60 52 84 44 104 46C132 46 142 66 138 90C126 84 118 74 112 64C100 78 82 84 62 88Z',
  },
  {
    back: 'M56 92C50 44 150 44 144 92C148 112 146 122 138 128L62 128C54 122 52 112 56 92Z',
    front: 'M61 90C60 54 80 46 100 46C120 46 140 54 139 90C132 76 124 70 100 70C76 70 68 76 61 90Z',
  },
  {front: 'M60 86C56 54 76 42 102 42C130 42 146 58 140 88C136 74 130 68 120 66C100 70 76 66 68 68C64 74 62 80 60 86Z'},
  {
    back: 'M100 18A17 17 0 1 1 99.9 18Z',
    front: 'M61 88C58 52 80 42 100 42C120 42 142 52 139 88C130 66 116 60 100 60C84 60 70 66 61 88Z',
  },
  {
    back: 'M58 70A20 20 0 0 1 72 44A22 22 0 0 1 104 34A22 22 0 0 1 134 48A20 20 0 0 1 146 76A20 20 0 0 1 144 108L56 108A20 20 0 0 1 58 70Z',
    front: 'M62 84A13 13 0 0 1 74 62A14 14 0 0 1 98 56A14 14 0 0 1 124 60A13 13 0 0 1 138 84C126 74 74 74 62 84Z',
  },
  {front: 'M60 80C58 50 78 40 100 40C122 40 142 50 140 80L140 86C132 70 126 64 100 64C74 64 68 70 60 86Z'},
]
const longCuts = 2

const pick = <T>(from: readonly T[], seed: number) => from[seed % from.length]!
/** A number that always belongs to the same name. */
export const seedOf = (name: string) =>
  [...name].reduce((seed, letter) => (seed * 31 + letter.codePointAt(0)!) % 100_003, 7)

/** A friendly face that always belongs to the same name. */
export const portrait = (name: string, isMan: boolean) => {
  const seed = seedOf(name)
  const skin = pick(skins, seed)
  // Dark skin goes with the dark hair at the head of the list.
  const hair = pick(hairs.slice(0, skins.indexOf(skin) > 2 ? 2 : undefined), Math.floor(seed / 5))
  const top = pick(tops, Math.floor(seed / 30))
  const wall = pick(walls, Math.floor(seed / 7))
  const short = [cuts[2]!, cuts[5]!]
  const cut = isMan
    ? pick(short, Math.floor(seed / 11))
    : pick([...cuts.slice(0, longCuts), cuts[3]!, cuts[4]!], Math.floor(seed / 11))
  const shade = mix(skin, '#5a2c1c', 0.18)
  const beard =
    isMan && seed % 3 === 0
      ? `<path d="M64 100C66 134 84 146 100 146C116 146 134 134 136 100C130 114 118 116 100 116C82 116 70 114 64 100Z" fill="${hair}" opacity=".9"/>`
      : ''
  const glasses =
    seed % 5 === 1
      ? `<g fill="none" stroke="#3b302b" stroke-width="2.6"><circle cx="84" cy="98" r="11"/><circle cx="116" cy="98" r="11"/><path d="M95 97Q100 94 105 97"/></g>`
      : ''
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><rect width="200" height="200" fill="${wall}"/><circle cx="100" cy="104" r="84" fill="#fff" opacity=".35"/>${cut.back ? `<path d="${cut.back}" fill="${mix(hair, '#000000', 0.14)}"/>` : ''}<path d="M28 200C30 164 60 154 82 150L118 150C140 154 170 164 172 200Z" fill="${top}"/><path d="M82 126L118 126L118 152C112 166 88 166 82 152Z" fill="${shade}"/><path d="M80 150C86 170 114 170 120 150L126 152C120 180 80 180 74 152Z" fill="${mix(top, '#ffffff', 0.25)}"/><circle cx="62" cy="100" r="8" fill="${shade}"/><circle cx="138" cy="100" r="8" fill="${shade}"/><path d="M62 84C62 46 138 46 138 84C140 118 122 142 100 142C78 142 60 118 62 84Z" fill="${skin}"/>${beard}<g fill="#3b2a26"><circle cx="85" cy="98" r="3.4"/><circle cx="115" cy="98" r="3.4"/></g><path d="M78 88Q85 84 91 87M109 87Q115 84 122 88" fill="none" stroke="${mix(hair, '#000000', 0.1)}" stroke-width="2.6" stroke-linecap="round"/><path d="M89 119Q100 129 111 119" fill="none" stroke="${beard ? '#f6e4da' : '#8f3f38'}" stroke-width="3" stroke-linecap="round"/><circle cx="76" cy="112" r="7" fill="#e0685a" opacity=".2"/><circle cx="124" cy="112" r="7" fill="#e0685a" opacity=".2"/>${glasses}<path d="${cut.front}" fill="${hair}"/></svg>`
}

/** A portrait in a circle, to stand among icons. */
export const rounded = (portrait: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><clipPath id="round"><circle cx="100" cy="100" r="92"/></clipPath><g clip-path="url(#round)">${portrait}</g></svg>`
