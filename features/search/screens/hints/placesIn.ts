import type {SearchTileBlock} from '@/api/records/search'

const columns = ['left', 'middle', 'right'] as const

/** Where each of a block's five tiles stands. The video reaches through both rows; the last two stand beside it. */
export const placesIn = (video: SearchTileBlock['video_position']) => {
  const tall = columns.indexOf(video)
  const beside = [0, 1, 2].filter(column => column !== tall)
  return [
    ...columns.map((_, column) => ({column, row: 0, isTall: column === tall})),
    ...beside.map(column => ({column, row: 1, isTall: false})),
  ]
}
