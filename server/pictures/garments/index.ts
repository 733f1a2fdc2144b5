import {mix, toneOf, type Tone} from '../tones'
import * as accessories from './accessories'
import * as bottoms from './bottoms'
import type {Garment, Part} from './part'
import * as tops from './tops'

const garments: Record<string, Garment> = {...tops, ...bottoms, ...accessories}

const prints: Record<string, (tone: Tone) => string> = {
  stripes: ({print}) =>
    `<pattern id="print" width="18" height="18" patternUnits="userSpaceOnUse"><path d="M0 5H18" stroke="${print}" stroke-width="5" opacity=".8"/></pattern>`,
  check: ({print, deep}) =>
    `<pattern id="print" width="36" height="36" patternUnits="userSpaceOnUse"><path d="M0 9H36M9 0V36" stroke="${deep}" stroke-width="12" opacity=".32"/><path d="M0 28H36M28 0V36" stroke="${print}" stroke-width="2" opacity=".7"/></pattern>`,
  dots: ({print}) =>
    `<pattern id="print" width="22" height="22" patternUnits="userSpaceOnUse"><g fill="${print}"><circle cx="5" cy="5" r="3"/><circle cx="16" cy="16" r="3"/></g></pattern>`,
  flowers: ({print}) =>
    `<pattern id="print" width="44" height="44" patternUnits="userSpaceOnUse"><g fill="${print}"><circle cx="12" cy="8" r="4"/><circle cx="17" cy="12" r="4"/><circle cx="15" cy="18" r="4"/><circle cx="9" cy="18" r="4"/><circle cx="7" cy="12" r="4"/><circle cx="34" cy="31" r="3"/><circle cx="38" cy="35" r="3"/><circle cx="36" cy="39" r="3"/><circle cx="31" cy="38" r="3"/></g><circle cx="12" cy="13" r="3" fill="#c9862f"/><circle cx="34" cy="35" r="2" fill="#c9862f"/><path d="M24 22C30 20 32 16 32 12M8 36C12 34 16 36 18 40" fill="none" stroke="#5f7f68" stroke-width="2"/></pattern>`,
  cable: ({line}) =>
    `<pattern id="print" width="24" height="22" patternUnits="userSpaceOnUse"><path d="M6 0C6 8 18 12 18 22M18 0C18 8 6 12 6 22" fill="none" stroke="${line}" stroke-width="2.4" opacity=".32"/><path d="M0 0V22" stroke="${line}" stroke-width="1.4" opacity=".22"/></pattern>`,
}

// Gradients rather than filters: a grid of many such pictures has to scroll smoothly.
const shades = `<linearGradient id="form"><stop stop-color="#1a1416" stop-opacity=".17"/><stop offset=".2" stop-color="#1a1416" stop-opacity=".02"/><stop offset=".38" stop-color="#fff" stop-opacity=".14"/><stop offset=".62" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#1a1416" stop-opacity=".2"/></linearGradient><linearGradient id="fall" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".1"/><stop offset="1" stop-color="#1a1416" stop-opacity=".13"/></linearGradient>`

// Four faint copies of the outline blur into one soft shadow.
const shadows = [
  [3, 5, 0.1],
  [6, 11, 0.07],
  [10, 18, 0.045],
  [14, 26, 0.03],
]

const cloth = (part: Part, tone: Tone, isPrinted: boolean) => {
  if (typeof part === 'string') return part
  const {d, fill = tone.base, plain} = part
  const layers = plain ? [] : [isPrinted && 'print', 'form', 'fall'].filter(Boolean)
  return `<path d="${d}" fill="${fill}"/>${layers.map(id => `<path d="${d}" fill="url(#${String(id)})"/>`).join('')}<path d="${d}" fill="none" stroke="${tone.line}" stroke-width="1.3" opacity=".35" stroke-linejoin="round"/>`
}

// Every path here uses absolute commands alone, so the numbers are points. What a group moves is left out.
const pathsOf = (part: Part) =>
  typeof part === 'string' ? [...part.split('<g')[0]!.matchAll(/ d="([^"]+)"/g)].map(([, d]) => d!) : [part.d]

/** Brings the garment into the middle, as big as the picture allows. */
const fitted = (parts: Part[]) => {
  const numbers = parts
    .flatMap(pathsOf)
    .join(' ')
    .match(/-?[\d.]+/g)!
    .map(Number)
  const span = (from: 0 | 1) => {
    const values = numbers.filter((_, at) => at % 2 === from)
    return [Math.min(...values), Math.max(...values)] as const
  }
  const [left, right] = span(0)
  const [top, bottom] = span(1)
  const scale = Math.min(300 / (right - left), 316 / (bottom - top), 1.3)
  const [x, y] = [200 - (scale * (left + right)) / 2, 197 - (scale * (top + bottom)) / 2]
  return `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${scale.toFixed(3)})`
}

/** A garment and its shadow inside a square of 400. The id keeps the shades of several in one picture apart. */
export const drawn = (name: string, id = 'a') => {
  const [shape = '', colour = '', print = ''] = name.split('-')
  const draw = Object.hasOwn(garments, shape) && garments[shape]
  if (!draw) return undefined
  const tone = toneOf(colour)
  const pattern = Object.hasOwn(prints, print) ? prints[print]!(tone) : ''
  const parts = draw(tone)
  const silhouette = parts.map(part => (typeof part === 'string' ? '' : part.d)).join('')
  const shadow = shadows.map(
    ([x, y, opacity]) =>
      `<path d="${silhouette}" transform="translate(${x} ${y})" fill="#3a2c22" opacity="${opacity}"/>`,
  )
  const art = `<defs>${shades}${pattern}</defs><g transform="${fitted(parts)}">${shadow.join('')}${parts.map(part => cloth(part, tone, !!pattern)).join('')}</g>`
  return {tone, art: art.replace(/(id="|url\(#)/g, `$1${id}-`)}
}

const wall = ({wall: [from, to]}: Tone, slant: number) =>
  `<linearGradient id="wall" x2="${slant}" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><rect width="100%" height="100%" fill="url(#wall)"/>`

/** A garment on a studio wall, from a name such as "dress-blue-dots". */
export const garment = (name: string) => {
  const found = drawn(name)
  return (
    found && `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">${wall(found.tone, 0.4)}${found.art}</svg>`
  )
}

/** The garment as a clip begins with it: both must look the same, or the picture jumps when the clip starts. */
export const still = (name: string) => {
  const found = drawn(name)
  return (
    found &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 640">${wall(found.tone, 0)}<g transform="translate(-40 103) scale(1.1)">${found.art}</g></svg>`
  )
}

/** The garment without its wall, as it lies on the canvas of an outfit. */
export const cutout = (name: string) => {
  const found = drawn(name)
  return found && `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">${found.art}</svg>`
}

/** The garment in a ring, as a strip of stories shows it. */
export const cover = (name: string) => {
  const found = drawn(name)
  if (!found) return undefined
  const ground = mix(found.tone.base, '#ffffff', 0.74)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400"><circle cx="200" cy="200" r="193" fill="none" stroke="#3d996e" stroke-width="13"/><circle cx="200" cy="200" r="172" fill="${ground}"/><g transform="translate(44 47) scale(.78)">${found.art}</g></svg>`
}
