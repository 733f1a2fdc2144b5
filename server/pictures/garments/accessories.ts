import type {Tone} from '../tones'
import {buttons, fold, seam, shine, type Garment, type Part} from './part'

const metal = '#c8a869'
const sole = '#e9e2d5'

/** The second shoe lies a little behind the first. */
const pairOf = (shoe: (tone: Tone) => Part[], tone: Tone): Part[] => {
  const back = shoe(tone).map(part => (typeof part === 'string' ? part : {...part, d: moved(part.d, 34, -58)}))
  const shift = (part: Part): Part => (typeof part === 'string' ? `<g transform="translate(34 -58)">${part}</g>` : part)
  return [
    ...back.map(shift),
    ...shoe(tone).map(part =>
      typeof part === 'string' ? `<g transform="translate(-22 26)">${part}</g>` : {...part, d: moved(part.d, -22, 26)},
    ),
  ]
}
// Paths here use absolute commands alone.
const moved = (d: string, right: number, down: number) => {
  let isX = true
  return d.replace(/[MLCZ]|-?[\d.]+/g, part => {
    if (/[MLCZ]/.test(part)) return part
    isX = !isX
    return String(Number(part) + (isX ? down : right))
  })
}

export const boots: Garment = tone =>
  pairOf(
    shade => [
      {d: 'M96 268L300 268C304 278 302 286 296 288L100 288C94 284 94 276 96 268Z', fill: '#3b302b', plain: true},
      {
        d: 'M104 116C126 108 160 108 180 116C180 150 184 180 204 198C236 212 284 218 300 244C304 256 304 264 302 272L96 272C94 236 100 190 104 116Z',
      },
      {d: 'M146 124L176 124L182 186L140 186Z', fill: shade.deep, plain: true},
      fold(shade, 'M112 200C140 206 168 208 196 204', 9),
      shine('M214 216C240 222 268 228 284 242', 8),
      shine('M118 130C116 170 114 200 112 240', 8),
      seam(shade, 'M104 226C130 232 160 238 200 262M204 198C196 220 200 244 210 270'),
      `<path d="M120 114C120 84 142 84 142 114" fill="none" stroke="${shade.deep}" stroke-width="6"/>`,
    ],
    tone,
  )

export const trainers: Garment = tone =>
  pairOf(
    shade => [
      {
        d: 'M82 262C120 270 270 270 314 258C320 274 316 286 304 290L98 290C82 288 78 274 82 262Z',
        fill: sole,
        plain: true,
      },
      {
        d: 'M86 196C100 184 124 188 134 204C152 206 168 198 180 186C206 206 238 222 282 228C308 234 316 248 314 264C270 276 130 276 84 266C80 242 80 216 86 196Z',
      },
      {d: 'M84 240C110 232 128 242 138 270C116 270 98 268 84 266Z', fill: shade.dark, plain: true},
      {
        d: 'M282 228C308 234 316 248 314 264C296 268 276 270 262 270C262 250 268 236 282 228Z',
        fill: shade.dark,
        plain: true,
      },
      seam(shade, 'M180 188C176 212 188 242 210 270M134 206C136 230 144 252 156 272', true),
      `<path d="M186 204L204 194M198 212L216 202M212 219L230 210M226 225L244 216" stroke="${shade.light}" stroke-width="5" stroke-linecap="round"/><path d="M186 204L204 194M198 212L216 202M212 219L230 210M226 225L244 216" stroke="${shade.line}" stroke-width="1" opacity=".4"/>`,
      `<path d="M88 278L308 276" stroke="#b9ae9c" stroke-width="1.6"/>`,
    ],
    tone,
  )

export const loafers: Garment = tone =>
  pairOf(
    shade => [
      {
        d: 'M86 262L308 262C312 272 310 280 304 282L126 282L122 290L90 290C84 280 84 270 86 262Z',
        fill: '#3b302b',
        plain: true,
      },
      {
        d: 'M88 208C112 196 150 214 186 206C216 202 268 214 300 238C310 248 310 258 308 268L86 268C82 248 82 226 88 208Z',
      },
      {d: 'M92 208C120 200 150 216 184 208C176 222 120 230 92 208Z', fill: shade.deep, plain: true},
      {d: 'M186 206C206 200 226 208 232 222C224 238 204 246 184 242C178 230 180 216 186 206Z', fill: shade.light},
      shine('M238 226C262 230 282 238 294 250', 7),
      seam(shade, 'M184 242C214 246 262 234 296 250', true),
      `<path d="M184 230C200 236 220 230 232 220" fill="none" stroke="${metal}" stroke-width="5" stroke-linecap="round"/>`,
    ],
    tone,
  )

export const tote: Garment = tone => [
  `<path d="M150 152C148 70 170 50 200 50C230 50 252 70 250 152" fill="none" stroke="${tone.deep}" stroke-width="9"/>`,
  {d: 'M96 146L304 146C308 210 314 270 318 334C240 344 160 344 82 334C86 270 92 210 96 146Z'},
  `<path d="M150 196C146 92 168 66 200 66C232 66 254 92 250 196" fill="none" stroke="${tone.dark}" stroke-width="12"/>`,
  seam(
    tone,
    'M144 196C140 90 164 60 200 60C236 60 260 90 256 196M156 196C152 94 172 72 200 72C228 72 248 94 244 196',
    true,
  ),
  `<path d="M142 186L158 186L158 206L142 206ZM242 186L258 186L258 206L242 206Z" fill="${tone.dark}" stroke="${tone.line}" stroke-width="1"/>`,
  fold(tone, 'M124 170C128 230 116 280 118 330', 12),
  fold(tone, 'M280 168C270 230 286 280 282 330', 12),
  shine('M160 220C156 260 160 300 156 334', 14),
  seam(tone, 'M96 158L304 158', true),
]

export const bag: Garment = tone => [
  `<path d="M110 190C96 40 304 40 290 190" fill="none" stroke="${tone.deep}" stroke-width="10"/>`,
  `<path d="M110 190C96 40 304 40 290 190" fill="none" stroke="${tone.light}" stroke-width="2" opacity=".4"/>`,
  {
    d: 'M92 180C160 170 240 170 308 180C318 226 322 270 318 308C310 330 294 334 270 336L130 336C106 334 90 330 82 308C78 270 82 226 92 180Z',
    fill: tone.dark,
  },
  {d: 'M88 178C160 164 240 164 312 178C318 214 314 244 296 262C262 278 138 278 104 262C86 244 82 214 88 178Z'},
  shine('M110 196C160 186 220 184 270 190', 10),
  seam(tone, 'M98 190C102 230 106 246 116 254C150 268 250 268 284 254C294 246 298 230 302 190', true),
  `<rect x="182" y="250" width="36" height="34" rx="7" fill="${metal}" stroke="#8a6f3c" stroke-width="1.4"/><circle cx="200" cy="267" r="5" fill="#8a6f3c"/>`,
  `<circle cx="110" cy="186" r="8" fill="none" stroke="${metal}" stroke-width="5"/><circle cx="290" cy="186" r="8" fill="none" stroke="${metal}" stroke-width="5"/>`,
]

const fringe = (tone: Tone, from: number, to: number, y: number) => {
  let d = ''
  for (let x = from; x <= to; x += 6) d += `M${x} ${y}C${x - 2} ${y + 8} ${x + 2} ${y + 14} ${x - 1} ${y + 22}`
  return `<path d="${d}" fill="none" stroke="${tone.dark}" stroke-width="2.6" stroke-linecap="round"/>`
}

export const scarf: Garment = tone => [
  fringe(tone, 226, 280, 300),
  {
    d: 'M214 120C236 116 262 120 276 130C288 190 286 250 284 304C262 310 238 310 222 304C226 240 222 180 214 120Z',
    fill: tone.dark,
  },
  fringe(tone, 130, 194, 334),
  {d: 'M136 130C160 118 190 118 208 128C210 200 206 270 198 338C174 344 148 344 126 338C124 270 126 196 136 130Z'},
  fold(tone, 'M156 160C150 220 148 280 148 336', 11),
  shine('M178 160C178 220 174 280 172 336', 12),
  {
    d: 'M104 124C100 76 142 52 200 52C258 52 300 76 296 124C292 166 246 180 200 180C154 180 108 166 104 124Z',
    fill: tone.light,
  },
  {
    d: 'M150 100C156 82 178 78 200 78C222 78 244 82 250 100C240 116 222 122 200 122C178 122 160 116 150 100Z',
    fill: tone.deep,
    plain: true,
  },
  fold(tone, 'M114 130C140 156 180 162 220 160', 10),
  fold(tone, 'M130 88C116 112 150 142 200 142C240 142 276 128 284 108', 9),
  shine('M122 108C128 84 160 68 196 66', 9),
]

export const belt: Garment = tone => [
  {
    d: 'M200 96C276 96 322 140 322 200C322 262 272 306 200 306C130 306 78 262 78 200C78 146 116 104 176 98L178 122C132 128 102 158 102 200C102 248 142 282 200 282C258 282 298 248 298 200C298 152 262 120 200 120Z',
  },
  {
    d: 'M176 136C236 128 272 158 272 198C272 236 240 260 200 260C162 260 130 236 130 200C130 190 132 182 136 174L158 182C154 190 154 196 154 202C156 224 174 238 200 238C228 238 248 222 248 198C248 172 226 154 176 158Z',
    fill: tone.dark,
  },
  seam(
    tone,
    'M200 101C274 101 317 144 317 200C317 258 270 301 200 301C132 301 83 258 83 200C83 150 118 109 176 103',
    true,
  ),
  shine('M96 160C108 132 134 112 168 106', 6),
  shine('M306 240C294 268 262 290 220 295', 6),
  buttons(tone, 244, [113], 2.6),
  buttons(tone, 262, [121], 2.6),
  buttons(tone, 278, [131], 2.6),
  `<rect x="158" y="86" width="46" height="48" rx="8" fill="none" stroke="${metal}" stroke-width="8"/><path d="M162 110L214 108" stroke="${metal}" stroke-width="6" stroke-linecap="round"/>`,
]

export const hat: Garment = tone => {
  let ribs = ''
  for (let x = 106; x <= 294; x += 10) ribs += `M${x} 232L${x} 282`
  return [
    `<circle cx="200" cy="82" r="28" fill="${tone.light}"/><path d="M180 66L188 78M214 62L206 76M222 84L210 86M178 90L190 90M200 60L200 74M196 104L200 92" stroke="${tone.line}" stroke-width="2" opacity=".35" stroke-linecap="round"/>`,
    {d: 'M104 240C100 150 136 100 200 100C264 100 300 150 296 240Z'},
    fold(tone, 'M160 112C138 150 132 190 132 232', 9),
    fold(tone, 'M200 104C198 150 198 190 198 232', 9),
    fold(tone, 'M240 112C262 150 268 190 268 232', 9),
    shine('M178 110C164 150 160 190 160 232', 9),
    {
      d: 'M92 232C160 220 240 220 308 232C312 252 312 270 308 288C240 300 160 300 92 288C88 270 88 252 92 232Z',
      fill: tone.light,
    },
    `<path d="${ribs}" stroke="${tone.line}" stroke-width="2.4" opacity=".24" stroke-linecap="round"/>`,
  ]
}

export const cushion: Garment = tone => [
  {d: 'M92 104C150 118 250 118 308 104C296 160 296 240 308 296C250 282 150 282 92 296C104 240 104 160 92 104Z'},
  fold(tone, 'M112 124C134 140 150 156 160 172', 12),
  fold(tone, 'M288 276C266 260 250 244 240 228', 12),
  fold(tone, 'M288 124C268 140 256 152 248 164', 10),
  shine('M128 236C122 200 122 176 128 150', 12),
  seam(
    tone,
    'M104 118C156 130 244 130 296 118C286 166 286 234 296 282C244 270 156 270 104 282C114 234 114 166 104 118Z',
    true,
  ),
]
