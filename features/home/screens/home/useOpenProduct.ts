import type {ListedItem} from '@/api/records/items'
import {useNavigate} from '@/ui/navigate'

/** Wardrobe items have a page of their own; everything else opens in its shop. */
export const useOpenProduct = () => {
  const navigate = useNavigate()
  return (item: ListedItem) =>
    item.type === 'ITEM'
      ? navigate('ProductDetailsScreen', {productId: item.id})
      : navigate('ExternalProductCartScreen', {
          selectedItem: {...item, url: item.url ?? undefined, img: item.img ?? undefined},
          sessionActionView: 'SHOPPING',
        })
}
