const tiles = 'https://tile.openstreetmap.org/{z}/{x}/{y}.png'
const owners = '<a href="https://www.openstreetmap.org/copyright">© OpenStreetMap contributors</a>'

let shown: string | undefined

/** From now on maps show streets. Tests and pictures of screens do without. */
export const showStreets = (from = tiles) => {
  shown = from
}

const isReached = (address: string) =>
  fetch(address.replace(/\{.\}/g, '0'), {
    method: 'HEAD',
    headers: {'User-Agent': 'VESK local server'},
    signal: AbortSignal.timeout(2000),
  }).then(
    () => true,
    () => false,
  )

/** Where the maps' streets come from, as TileJSON. Without a network they keep their plain ground, and ask for nothing. */
export const streets = async () =>
  shown && (await isReached(shown))
    ? {tilejson: '3.0.0', tiles: [shown], maxzoom: 19, attribution: owners}
    : {tilejson: '3.0.0', tiles: [], minzoom: 24, areMissing: !!shown}
