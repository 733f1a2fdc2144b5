/** Tiles that may be on together; every other one stands alone. */
const together = ['Resell', 'Swap']

type Tap = {name: string; isOn: boolean}

/**
 * What a tap on a tile changes. `marked` are the tiles that were tapped on in this form: only these can be on together,
 * while a tile that was on before goes off.
 */
export const tapTile = (names: readonly string[], marked: readonly string[], {name, isOn}: Tap) => {
  const combines = together.includes(name) && marked.some(one => together.includes(one))
  const changes = names
    .filter(one => one === name || !combines)
    .map(one => ({name: one, isOn: one === name ? isOn : false}))
  const kept = combines ? marked.filter(one => one !== name) : []
  return {changes, marked: isOn ? [...kept, name] : kept}
}
