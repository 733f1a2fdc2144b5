const escaped = (text: string) => text.replace(/[<&>"]/g, letter => `&#${letter.codePointAt(0)};`)

const faces = [
  'font-family="Georgia, serif"',
  'font-family="Helvetica, Arial, sans-serif" font-weight="700" letter-spacing="1"',
  'font-family="Georgia, serif" font-style="italic"',
  'font-family="Helvetica, Arial, sans-serif" letter-spacing="3"',
]
const inks = ['#1c1c1e', '#2f4a3c', '#3a4966', '#6d3a2c']

/** A brand's name in type, small enough to stay inside a circle. */
export const wordmark = (name: string) => {
  const look = [...name].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0)
  const inCapitals = look % 4 === 1 || look % 4 === 3
  const lines = (inCapitals ? name.toUpperCase() : name).split(' ')
  const longest = Math.max(...lines.map(({length}) => length))
  const size = Math.min(54, 190 / Math.max(longest, 3))
  const text = lines
    .map((line, at) => {
      const y = 100 + size * 0.34 + (at - (lines.length - 1) / 2) * size * 1.12
      return `<text x="100" y="${y.toFixed(1)}" text-anchor="middle" font-size="${size.toFixed(1)}" ${faces[look % 4]}>${escaped(line)}</text>`
    })
    .join('')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><rect width="200" height="200" fill="#faf8f4"/><g fill="${inks[look % 3]}">${text}</g></svg>`
}
