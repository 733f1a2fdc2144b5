/** A line to a point, or a curve past two handles to it. */
type Step = [x: number, y: number] | [x1: number, y1: number, x2: number, y2: number, x: number, y: number]

const write = (step: Step) => (step.length === 2 ? `L${step.join(' ')}` : `C${step.join(' ')}`)
const end = (step: Step) => step.slice(-2) as [number, number]
const flip = (x: number) => 400 - x

/** An outline from its left half, given from the top middle to the bottom middle. */
export const outline = (start: [number, number], ...steps: Step[]) => {
  const back = steps.toReversed().map((step, at): Step => {
    const [x, y] = end(steps[steps.length - 2 - at] ?? start)
    if (step.length === 2) return [flip(x), y]
    return [flip(step[2]), step[3], flip(step[0]), step[1], flip(x), y]
  })
  const [x, y] = end(steps.at(-1)!)
  return `M${start.join(' ')}${steps.map(write).join('')}L${flip(x)} ${y}${back.map(write).join('')}Z`
}

/** The same shape on the other side. */
export const mirrored = (svg: string) => `<g transform="matrix(-1 0 0 1 400 0)">${svg}</g>`

export const both = (svg: string) => svg + mirrored(svg)
