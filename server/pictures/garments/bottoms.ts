import {both, outline} from '../draw'
import type {Tone} from '../tones'
import {buttons, fold, seam, shine, type Garment, type Part} from './part'

const legs = (hip: number, foot: number, inner: number, bottom: number, crotch = 176) =>
  outline(
    [200, 62],
    [146, 62],
    [142, 90, 140, 110, hip, 132],
    [hip - 4, 200, foot + 4, 270, foot, bottom],
    [inner, bottom + 6],
    [inner + 8, 280 - (350 - bottom), 194, 210, 200, crotch],
  )

const waistband = (tone: Tone, y = 62, half = 54): Part => ({
  d: `M${200 - half} ${y}C180 ${y + 6} 220 ${y + 6} ${200 + half} ${y}L${201 + half} ${y + 17}C220 ${y + 23} 180 ${y + 23} ${199 - half} ${y + 17}Z`,
  fill: tone.dark,
})

const loops = (tone: Tone) =>
  [154, 180, 220, 246]
    .map(
      x =>
        `<rect x="${x - 3}" y="60" width="6" height="24" rx="1" fill="${tone.base}" stroke="${tone.line}" stroke-width=".8"/>`,
    )
    .join('')

export const jeans: Garment = tone => [
  {d: legs(136, 132, 180, 350)},
  both(
    fold(tone, 'M176 150C160 158 150 162 142 162', 7) +
      fold(tone, 'M156 230C160 250 158 262 154 280', 9) +
      shine('M160 150C158 210 156 280 156 340', 12) +
      seam(tone, 'M146 84C150 104 162 114 184 112', true) +
      seam(tone, 'M138 130C136 210 136 290 137 348') +
      seam(tone, 'M134 340L180 344', true),
  ),
  seam(tone, 'M200 84L200 176', true),
  seam(tone, 'M212 84C214 112 210 130 200 140', true),
  waistband(tone),
  loops(tone),
  buttons(tone, 200, [76], 4),
]

export const trousers: Garment = tone => [
  {d: legs(132, 110, 186, 352)},
  both(
    fold(tone, 'M172 84C166 170 156 260 150 346', 8) +
      fold(tone, 'M150 90C140 180 130 270 124 344', 8) +
      shine('M162 100C154 190 146 270 138 346', 10) +
      seam(tone, 'M144 92L156 120'),
  ),
  seam(tone, 'M200 84L200 174'),
  waistband(tone),
  buttons(tone, 200, [76], 3.6),
]

export const shorts: Garment = tone => [
  {
    d: outline(
      [200, 104],
      [140, 104],
      [134, 150, 124, 210, 112, 262],
      [140, 272, 164, 276, 190, 276],
      [194, 250, 198, 236, 200, 220],
    ),
  },
  both(
    fold(tone, 'M172 126C166 170 156 220 150 266', 10) +
      shine('M156 130C148 180 140 220 132 262', 10) +
      seam(tone, 'M138 128C142 150 150 160 160 166') +
      seam(tone, 'M115 252C140 262 164 266 190 266', true),
  ),
  seam(tone, 'M200 126L200 218'),
  waistband(tone, 104, 60),
  `<path d="M192 118C184 140 182 154 184 170M208 118C214 138 216 150 213 164" fill="none" stroke="${tone.light}" stroke-width="3" stroke-linecap="round"/>`,
]

const pleats = [
  [158, 112],
  [172, 146],
  [186, 182],
  [200, 200],
  [214, 218],
  [228, 254],
  [242, 288],
]

export const skirt: Garment = tone => [
  {d: outline([200, 84], [148, 84], [136, 150, 106, 240, 84, 322], [120, 336, 160, 342, 200, 342])},
  ...pleats.flatMap(([from, to], at) => [
    fold(tone, `M${from} 104C${from} 170 ${to} 250 ${to} ${at === 0 || at === 6 ? 328 : 338}`, 9),
    shine(`M${from! + 6} 106C${from! + 6} 170 ${to! + 10} 250 ${to! + 11} 332`, 6),
  ]),
  waistband(tone, 84, 52),
]

export const mini: Garment = tone => [
  {d: outline([200, 118], [144, 118], [136, 170, 126, 216, 118, 266], [148, 276, 176, 278, 200, 278])},
  both(
    fold(tone, 'M164 146C158 190 152 230 148 268', 10) +
      shine('M180 146C178 190 174 230 172 270', 10) +
      seam(tone, 'M141 146C148 168 162 176 180 174') +
      seam(tone, 'M121 256C148 266 176 268 200 268', true),
  ),
  seam(tone, 'M200 140L200 278'),
  buttons(tone, 200, [154, 180, 206, 232, 256], 4.4),
  waistband(tone, 118, 56),
]
