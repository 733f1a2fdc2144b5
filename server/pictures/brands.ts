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

/** A brand's name, or its initial alone where the picture is too small to read more. */
export const wordmark = (name: string) => {
  const [wall, ink] = looks[seedOf(name) % looks.length]!
  const lines = name.split(/ (?=[^ ]+$)/)
  const size = Math.min(52, 156 / Math.max(...lines.map(widthOf)))
  // Capitals are 0.7 high, and lines 1.12 apart.
  const first = 100 + size * (0.35 - 0.56 * (lines.length - 1))
  const words = lines.map((line, at) => centred(line, first + at * size * 1.12, size))
  const initial = centred(name.charAt(0).toUpperCase(), 142, 120)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><style>@media(max-width:44px){.name{display:none}.initial{display:inline}}</style><rect width="200" height="200" fill="${wall}"/><g fill="${ink}"><g class="name">${words.join('')}</g><g class="initial" display="none">${initial}</g></g></svg>`
}
