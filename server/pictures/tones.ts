import {choice} from '../input'

const tones: Record<string, string> = {
  black: '#34343a',
  white: '#f6f4ef',
  red: '#b8433c',
  green: '#5f7f68',
  blue: '#6486ad',
  grey: '#9a9ca1',
  cream: '#eadfc9',
  brown: '#7f5a40',
  yellow: '#dfae48',
  pink: '#dfa9a8',
  purple: '#8a6f9e',
  orange: '#c9764a',
  navy: '#3a4966',
  beige: '#c9b391',
}

const parts = (hex: string) => [1, 3, 5].map(at => parseInt(hex.slice(at, at + 2), 16))

/** A colour on its way to another one; 0 stays, 1 arrives. */
export const mix = (from: string, to: string, amount: number) => {
  const [a, b] = [parts(from), parts(to)]
  return `#${a
    .map((part, at) =>
      Math.round(part + (b[at]! - part) * amount)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`
}

const brightness = (hex: string) => parts(hex).reduce((sum, part) => sum + part, 0) / 765

export type Tone = ReturnType<typeof toneOf>

/** The shades in which one colour of cloth shows. */
export const toneOf = (name: string) => {
  const base = choice(tones, name) ?? tones.grey!
  const isLight = brightness(base) > 0.8
  return {
    base,
    light: mix(base, '#ffffff', 0.28),
    dark: mix(base, '#241c1c', isLight ? 0.12 : 0.26),
    deep: mix(base, '#1a1416', isLight ? 0.28 : 0.48),
    /** Seams and edges. */
    line: mix(base, '#1a1416', isLight ? 0.34 : 0.55),
    /** What a pattern is printed in. */
    print: isLight ? '#4d5a73' : mix(base, '#fffaf0', 0.72),
    wall: isLight ? ['#dfe0dc', '#cfd0cb'] : ['#f5f2ed', '#e6e1d9'],
  }
}
