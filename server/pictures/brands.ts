import {lettered, widthOf} from './lettering'
import {seedOf} from './people'

const looks: [wall: string, ink: string][] = [
  ['#dfe9e0', '#24513c'],
  ['#f3e2cd', '#7a4322'],
  ['#dfe6f0', '#2b4160'],
  ['#f2dcd6', '#7b3127'],
  ['#e4e1f2', '#3b3877'],
  ['#e9e6df', '#34343a'],
]

const centred = (line: string, y: number, size: number) => lettered(line, 100 - (widthOf(line) * size) / 2, y, size)

/** A brand's initial above its name: in a small circle one reads the first, in a bigger one both. */
export const wordmark = (name: string) => {
  const [wall, ink] = looks[seedOf(name) % looks.length]!
  const lines = name.split(/ (?=[^ ]+$)/)
  const size = Math.min(30, ...lines.map((line, at) => (at ? 112 : 146) / widthOf(line)))
  const top = lines.length > 1 ? 100 : 112
  const words = lines.map((line, at) => centred(line, top + 34 + at * size, size))
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><rect width="200" height="200" fill="${wall}"/><g fill="${ink}">${centred(name.charAt(0).toUpperCase(), top, 104)}${words.join('')}</g></svg>`
}
