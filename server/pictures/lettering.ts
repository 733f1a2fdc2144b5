import {letters, pairs} from './letters.json'

// Phones draw pictures without the app's typefaces. So the letters come as outlines of its display font, semibold, with
// 1000 units to the size of type; `pairs` tells which two stand closer together than others, or further apart.

const isLetter = (sign: string): sign is keyof typeof letters => Object.hasOwn(letters, sign)
const distances: Record<string, number | undefined> = pairs

/** A line of words as shapes, which begins at `x` and stands on `y`. */
export const lettered = (line: string, x: number, y: number, size: number) => {
  let at = 0
  const shapes = [...line].filter(isLetter).map((sign, place, signs) => {
    const {width, path} = letters[sign]
    const shape = `<path transform="translate(${at})" d="${path}"/>`
    at += width + (distances[sign + (signs[place + 1] ?? '')] ?? 0)
    return shape
  })
  return `<g transform="translate(${x} ${y}) scale(${size / 1000})">${shapes.join('')}</g>`
}
