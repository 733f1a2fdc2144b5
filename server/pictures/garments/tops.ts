import {both, mirrored, outline} from '../draw'
import type {Tone} from '../tones'
import {buttons, fold, seam, shine, type Garment, type Part} from './part'

const pair = (d: string): Part[] => [{d}, {d: flipped(d)}]
// Paths here use absolute commands alone, so every first number of a pair is an x.
const flipped = (d: string) => {
  let isX = true
  return d.replace(/[MLCZ]|-?[\d.]+/g, part => {
    if (/[MLCZ]/.test(part)) return part
    isX = !isX
    return isX ? part : String(400 - Number(part))
  })
}

const cuff = (tone: Tone) => both(seam(tone, 'M67 262C78 268 88 270 99 270'))

const longSleeves = pair(
  'M140 86C112 94 100 116 92 146C82 186 72 228 64 268C74 278 90 282 103 280C114 242 126 206 142 172Z',
)
const shortSleeves = pair('M138 86C112 94 98 114 78 150C88 164 106 174 124 178C130 164 138 152 146 142Z')

const torso = (bottom: number, width = 0) =>
  outline(
    [200, 96],
    [182, 96, 170, 90, 164, 78],
    [150, 80, 142, 84, 136, 88],
    [138, 118, 138, 150, 136 - width / 2, 180],
    [134 - width, 230, 132 - width, 262, 130 - width, bottom - 6],
    [156, bottom + 2, 178, bottom + 3, 200, bottom + 3],
  )

const crewNeck = (tone: Tone) => [
  {d: 'M164 78C174 70 226 70 236 78C230 86 218 90 200 90C182 90 170 86 164 78Z', fill: tone.deep, plain: true},
  `<path d="M163 78C172 100 228 100 237 78" fill="none" stroke="${tone.dark}" stroke-width="9"/>`,
  seam(tone, 'M158 80C168 108 232 108 242 80'),
]

const collar = (tone: Tone): Part[] => [
  {d: 'M170 74C182 66 218 66 230 74L222 92L200 100L178 92Z', fill: tone.deep, plain: true},
  {d: 'M172 72C164 80 162 90 162 98L184 118L200 98C188 92 178 84 172 72Z', fill: tone.light},
  {d: 'M228 72C236 80 238 90 238 98L216 118L200 98C212 92 222 84 228 72Z', fill: tone.light},
]

const ribs = (tone: Tone, from: number, to: number, y: number, height: number) => {
  let d = ''
  for (let x = from; x <= to; x += 6) d += `M${x} ${y}L${x} ${y + height}`
  return `<path d="${d}" stroke="${tone.line}" stroke-width="1.6" opacity=".28"/>`
}

export const shirt: Garment = tone => [
  ...longSleeves,
  {d: torso(318)},
  fold(tone, 'M160 190C158 230 156 262 160 300'),
  fold(tone, 'M238 170C246 214 240 260 242 304'),
  shine('M176 140C174 190 176 240 174 290'),
  seam(tone, 'M192 108L192 320M208 108L208 320'),
  seam(tone, 'M139 90C146 116 146 146 142 170M261 90C254 116 254 146 258 170'),
  `<path d="M222 152L250 152L250 180L236 188L222 180Z" fill="${tone.dark}" opacity=".25"/>`,
  seam(tone, 'M222 152L250 152L250 180L236 188L222 180Z'),
  buttons(tone, 200, [130, 166, 202, 238, 274, 306], 3.4),
  ...collar(tone),
  cuff(tone),
]

export const tee: Garment = tone => [
  ...shortSleeves,
  {d: torso(312, 2)},
  fold(tone, 'M156 200C152 240 156 270 154 300'),
  fold(tone, 'M244 180C252 220 244 262 248 300'),
  shine('M180 150C178 200 180 240 178 292'),
  ...crewNeck(tone),
  both(seam(tone, 'M82 146C94 160 108 168 126 173', true)),
  seam(tone, 'M132 302C170 310 230 310 268 302', true),
]

const knit = (tone: Tone): Part[] => [
  ...longSleeves,
  {d: torso(304, 6)},
  fold(tone, 'M120 140C112 180 100 214 92 246', 8),
  mirrored(fold(tone, 'M120 140C112 180 100 214 92 246', 8)),
  fold(tone, 'M158 180C150 220 156 256 152 282'),
  fold(tone, 'M242 170C252 216 244 252 250 282'),
  shine('M182 130C178 180 182 230 178 276', 10),
  seam(tone, 'M126 286C170 294 230 294 274 286'),
  ribs(tone, 130, 272, 289, 15),
  both(seam(tone, 'M68 254C80 260 94 262 107 261') + ribs(tone, 70, 102, 262, 16)),
]

export const jumper: Garment = tone => [
  ...knit(tone),
  ...crewNeck(tone),
  both(seam(tone, 'M139 90C148 116 148 146 142 170')),
]

export const cardigan: Garment = tone => [
  ...knit(tone),
  {d: 'M166 76C176 68 224 68 234 76C228 120 212 160 200 186C188 160 172 120 166 76Z', fill: tone.deep, plain: true},
  `<path d="M164 76C172 124 188 162 200 190L200 306" fill="none" stroke="${tone.dark}" stroke-width="11"/>`,
  `<path d="M236 76C228 124 212 162 200 190" fill="none" stroke="${tone.dark}" stroke-width="11"/>`,
  buttons(tone, 200, [200, 226, 252, 278], 4.4),
  both(seam(tone, 'M146 242L182 242L182 274') + seam(tone, 'M146 246L182 246')),
]

const bodice = outline(
  [200, 110],
  [182, 108, 172, 92, 168, 66],
  [152, 66],
  [152, 92, 146, 108, 138, 122],
  [146, 144, 150, 160, 152, 176],
  [200, 180],
)
const skirtOf = (bottom: number) =>
  outline(
    [200, 174],
    [152, 174],
    [142, 220, 114, 280, 100, bottom - 10],
    [132, bottom + 2, 168, bottom + 6, 200, bottom + 6],
  )

export const dress: Garment = tone => [
  {d: 'M168 68C178 88 222 88 232 68L226 108L174 108Z', fill: tone.deep, plain: true},
  {d: skirtOf(338)},
  {d: bodice},
  fold(tone, 'M170 190C160 240 146 290 134 332', 12),
  fold(tone, 'M192 190C190 240 184 290 180 338', 10),
  fold(tone, 'M214 188C220 240 228 290 230 338', 12),
  fold(tone, 'M238 190C250 240 262 280 274 328', 10),
  shine('M182 192C174 240 164 290 156 334', 10),
  shine('M226 192C236 240 246 290 252 330', 8),
  `<path d="M152 170C180 176 220 176 248 170L249 183C220 189 180 189 151 183Z" fill="${tone.dark}"/>`,
  seam(tone, 'M152 170C180 176 220 176 248 170M151 183C180 189 220 189 249 183'),
  seam(tone, 'M200 112L200 172'),
  buttons(tone, 200, [122, 140, 158], 3.2),
  seam(tone, 'M103 320C150 336 250 336 297 320', true),
]

export const slip: Garment = tone => [
  both(`<path d="M166 116C162 92 166 70 174 50" fill="none" stroke="${tone.dark}" stroke-width="3"/>`),
  {d: 'M166 112C180 122 220 122 234 112L222 150L178 150Z', fill: tone.deep, plain: true},
  {
    d: outline(
      [200, 146],
      [186, 136, 174, 124, 166, 108],
      [158, 122, 150, 130, 142, 136],
      [152, 166, 152, 184, 144, 214],
      [130, 262, 122, 302, 118, 344],
      [146, 354, 172, 356, 200, 356],
    ),
  },
  fold(tone, 'M158 200C176 230 168 290 158 346', 14),
  fold(tone, 'M236 196C222 240 240 296 246 346', 14),
  shine('M176 170C196 220 186 290 184 348', 16),
  shine('M216 210C210 250 220 300 222 340', 8),
  seam(
    tone,
    'M143 137C152 131 160 122 167 110C178 128 190 140 200 148C210 140 222 128 233 110C240 122 248 131 257 137',
  ),
]

const coatBody = (bottom: number) =>
  outline(
    [200, 100],
    [180, 96, 168, 88, 160, 72],
    [148, 76, 140, 82, 132, 88],
    [136, 130, 136, 170, 130, 210],
    [122, 262, 116, 304, 112, bottom - 6],
    [142, bottom + 4, 172, bottom + 6, 200, bottom + 6],
  )
const coatSleeves = pair(
  'M138 84C108 92 96 116 88 150C78 196 68 244 62 284C74 294 92 296 106 294C116 250 128 208 144 172Z',
)
const lapels = (tone: Tone, depth: number): Part[] => [
  {d: `M166 72C178 64 222 64 234 72L200 ${depth}Z`, fill: tone.deep, plain: true},
  {d: `M166 68C158 80 154 94 154 108L172 112L166 124L200 ${depth}C192 130 178 100 166 68Z`, fill: tone.light},
  {d: `M234 68C242 80 246 94 246 108L228 112L234 124L200 ${depth}C208 130 222 100 234 68Z`, fill: tone.light},
]

export const coat: Garment = tone => [
  ...coatSleeves,
  {d: coatBody(346)},
  fold(tone, 'M150 200C144 250 138 300 136 340', 12),
  fold(tone, 'M254 190C260 250 264 300 262 340', 12),
  shine('M170 200C166 250 160 300 160 340', 10),
  seam(tone, 'M200 172L200 350'),
  ...lapels(tone, 176),
  buttons(tone, 184, [196, 228, 260], 5.4),
  buttons(tone, 222, [196, 228, 260], 5.4),
  both(seam(tone, 'M134 252L164 258L162 270L132 264Z')),
  both(seam(tone, 'M66 266C80 274 94 276 109 276')),
]

export const trench: Garment = tone => [
  ...coatSleeves,
  {d: coatBody(346)},
  fold(tone, 'M158 236C148 276 140 310 138 342', 12),
  fold(tone, 'M242 236C254 276 262 310 262 342', 12),
  shine('M176 236C170 280 166 312 164 344', 10),
  seam(tone, 'M212 172L212 350'),
  ...lapels(tone, 172),
  seam(tone, 'M138 126C156 140 176 146 190 144M262 126C244 140 224 146 210 144'),
  buttons(tone, 184, [188, 252, 284], 4.8),
  buttons(tone, 226, [188, 252, 284], 4.8),
  `<path d="M130 212C170 222 230 222 270 212L271 229C230 239 170 239 129 229Z" fill="${tone.dark}"/>`,
  seam(tone, 'M130 212C170 222 230 222 270 212M129 229C170 239 230 239 271 229'),
  `<rect x="189" y="212" width="24" height="25" rx="4" fill="none" stroke="${tone.line}" stroke-width="4"/>`,
  `<path d="M214 226C230 244 236 262 232 284L222 282C224 262 218 246 206 236Z" fill="${tone.dark}" stroke="${tone.line}" stroke-width="1"/>`,
  both(seam(tone, 'M66 262C80 270 94 272 109 272M65 268C80 276 94 278 108 278')),
]

export const parka: Garment = tone => [
  {d: 'M160 96C140 72 156 44 200 42C244 44 260 72 240 96C226 108 174 108 160 96Z', fill: tone.dark},
  {d: 'M174 92C164 76 174 60 200 58C226 60 236 76 226 92C216 104 184 104 174 92Z', fill: tone.deep, plain: true},
  ...coatSleeves,
  {d: coatBody(318)},
  fold(tone, 'M154 190C150 236 144 276 142 310', 12),
  fold(tone, 'M248 186C256 236 258 276 258 310', 12),
  shine('M174 150C170 210 168 260 166 312', 10),
  `<path d="M200 104L200 322" stroke="${tone.dark}" stroke-width="13"/>`,
  seam(tone, 'M193 104L193 322M207 104L207 322'),
  `<path d="M200 110L200 318" stroke="${tone.light}" stroke-width="2.4" stroke-dasharray="3 2"/>`,
  both(
    `<path d="M134 226L176 232L174 282L128 276Z" fill="${tone.dark}" opacity=".5"/>` +
      seam(tone, 'M134 226L176 232L174 282L128 276ZM133 238L175 244') +
      `<path d="M184 100C182 118 184 130 180 144" fill="none" stroke="${tone.light}" stroke-width="2.6"/><circle cx="180" cy="146" r="3.4" fill="${tone.line}"/>`,
  ),
  both(seam(tone, 'M66 266C80 274 94 276 109 276')),
]

export const jacket: Garment = tone => [
  ...longSleeves,
  {d: torso(284, 0)},
  shine('M172 180C168 210 168 240 166 262'),
  fold(tone, 'M236 186C242 214 240 240 242 262'),
  seam(tone, 'M138 142C170 150 230 150 262 142M196 100L196 286M204 100L204 286', true),
  seam(tone, 'M160 148L152 262M176 150L174 264M240 148L248 262M224 150L226 264', true),
  both(
    `<path d="M148 152L184 156L184 168L166 178L148 164Z" fill="${tone.dark}"/>` +
      seam(tone, 'M148 152L184 156L184 168L166 178L148 164Z') +
      buttons(tone, 166, [168], 3),
  ),
  `<path d="M131 262C170 270 230 270 269 262L270 279C230 287 170 287 130 279Z" fill="${tone.dark}"/>`,
  seam(tone, 'M131 262C170 270 230 270 269 262', true),
  buttons(tone, 200, [128, 160, 192, 224, 274], 4),
  ...collar(tone),
  cuff(tone),
]
