import {letters, pairs} from './letters.json'

// Phones draw pictures without the app's typefaces. So the letters come as outlines of its display font, semibold, with
// 1000 units to the size of type; `pairs` tells which two stand closer together than others, or further apart.

const isLetter = (sign: string): sign is keyof typeof letters => Object.hasOwn(letters, sign)
const distances: Record<string, number | undefined> = pairs

/** The signs of a line with the places where they begin, and the place where it ends. */
const laidOut = (line: string) => {
  let end = 0
  const signs = [...line].filter(isLetter).map((sign, at, all) => {
    const start = end
    end += letters[sign].width + (distances[sign + (all[at + 1] ?? '')] ?? 0)
    return {sign, start}
  })
  return {signs, end}
}

/** How wide a line of words is at size 1. */
export const widthOf = (line: string) => laidOut(line).end / 1000

/** A line of words as shapes, which begins at `x` and stands on `y`. */
export const lettered = (line: string, x: number, y: number, size: number) => {
  const shapes = laidOut(line).signs.map(
    ({sign, start}) => `<path transform="translate(${start})" d="${letters[sign].path}"/>`,
  )
  return `<g transform="translate(${x} ${y}) scale(${size / 1000})">${shapes.join('')}</g>`
}
