import {shownPins, world, type MapProps} from './mapParts'

const pins = [0, 0.0001, 0.0002].map((east, at) => ({
  id: String(at),
  label: 'Point',
  at: [east, 51.5] as [number, number],
}))
const map: MapProps = {
  pins,
  center: [0, 51.5],
  zoom: 12,
  zoomRange: [12, 14],
  joinWithin: 24,
  isDark: false,
  onPin: () => {},
  renderPin: () => null,
}

test.each([
  ['near pins are joined', 13, undefined, [3]],
  ['the active one stands alone, above the others', 13, '0', [2, 1]],
  ['where the map can get no nearer, each can be pressed', 14, undefined, [1, 1, 1]],
])('%s', (_, zoom, activeId, counts) => {
  expect(shownPins({...map, activeId}, world, zoom).map(({count}) => count)).toEqual(counts)
})
