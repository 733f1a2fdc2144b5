import type {Id} from '@/api/route'
import type {GridProduct} from './gridEntry'
import type {TileSelection} from './tapRule'

type Tile<Product extends GridProduct> = TileSelection<Product> & {
  product: Product
  /** The user name of whoever is signed in: their own wishes have controls, wherever they stand. */
  username?: string
  isMyWardrobeView?: boolean
  isWishlist?: boolean
  hideActionModalOnProduct?: boolean
  handleShowActionBtnModal?: (product: Product, kind?: 0 | 1) => void
  handleRemoveItemFromBoard?: (id: Id) => void
}

/** Which controls stand in the corners of a tile. */
export const cornerControls = <Product extends GridProduct>(tile: Tile<Product>) => {
  const {product, isMyWardrobeView, isWishlist, handleShowActionBtnModal, handleRemoveItemFromBoard} = tile
  const isBusy = tile.selectedBoardId || tile.selectedOrderId || tile.selectedActionName || product.processing
  const isCreator = !!tile.username && tile.username === product.created_by?.username
  const isOwnWish =
    (isMyWardrobeView || isCreator) && handleRemoveItemFromBoard && isWishlist && !!handleShowActionBtnModal
  return {
    itemMenu: !!handleShowActionBtnModal && !tile.hideActionModalOnProduct && !handleRemoveItemFromBoard && !isBusy,
    boardMenu: !!isMyWardrobeView && !!handleRemoveItemFromBoard && !isWishlist,
    star: isOwnWish && {isFilled: isCreator || !!(product.collections?.length || product.target?.collections?.length)},
    drop: isOwnWish &&
      isMyWardrobeView &&
      !!product.url && {isFilled: !!(product.below || product.price_alert_data?.below)},
  }
}
