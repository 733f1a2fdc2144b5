import {useNavigate} from '@/ui/navigate'
import type {HomeProduct} from './ProductTile'

/** Wardrobe items have a page of their own; everything else opens in its shop. */
export const useOpenProduct = () => {
  const navigate = useNavigate()
  return (item: HomeProduct) =>
    item.type === 'ITEM'
      ? navigate('ProductDetailsScreen', {productId: item.id})
      : navigate('ExternalProductCartScreen', {
          selectedItem: item,
          sessionActionView: 'SHOPPING',
        })
}
