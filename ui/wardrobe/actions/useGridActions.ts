import type {ReactNode} from 'react'

import type {TileActions, WardrobeGrid} from '../grid/wardrobeGrid'

type GridActions = {
  tile: TileActions
  /** An order or a board is being filled. */
  isFilling: boolean
  /** A bar lies over the lower end of the grid. */
  hasBar: boolean
  /** The bar, the sheet and the dialogs. */
  layers?: ReactNode
}

/** What can be done with the items of a wardrobe grid. */
export const useGridActions = ({props}: WardrobeGrid): GridActions => ({
  tile: {hideActionModalOnProduct: props.hideActionModalOnProduct},
  isFilling: false,
  hasBar: false,
})
