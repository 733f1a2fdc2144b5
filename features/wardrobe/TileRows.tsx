import type {ComponentProps} from 'react'
import {View} from 'react-native'

import type {WardrobeItem} from '@/api/records/wardrobe'
import {useTranslate} from '@/ui/i18n/useTranslate'
import type {GridProduct, WardrobeGridEntry} from './gridEntry'
import {SingleGridItem} from './SingleGridItem'

type Props<Product extends GridProduct> = Pick<
  ComponentProps<typeof SingleGridItem<Product>>,
  'hideActionModalOnProduct' | 'isNewAddedProductsView' | 'handleNewAddedProductBtnClick'
> & {entries: readonly WardrobeGridEntry<Product>[]}

/** A few pictures, three in a row, as a part of a page that scrolls by itself. */
export function TileRows<Product extends GridProduct = WardrobeItem>({entries, ...tile}: Props<Product>) {
  const translate = useTranslate()
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -2}}>
      {entries.map(({product, imageUrl, productAddNew}) => (
        <View key={product.id} style={{width: '33.33%'}}>
          <SingleGridItem
            {...tile}
            product={product}
            imageUrl={imageUrl}
            productAddNew={productAddNew}
            translate={translate}
          />
        </View>
      ))}
    </View>
  )
}
