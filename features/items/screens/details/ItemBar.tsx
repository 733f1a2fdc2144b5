import {StyleSheet} from 'react-native'

import type {WardrobeItem} from '@/api/records/wardrobe'
import {isGone, isInStatus} from '@/lib/itemStatus'
import {Button} from '@/ui/forms/Button'
import {VeskButton} from '@/ui/forms/VeskButton'
import {FootBar} from '@/ui/frame/FootBar'
import {useNavigate} from '@/ui/navigate'
import type {ItemPage} from './useItemPage'

const styles = StyleSheet.create({half: {flex: 1}})

/** The page's main buttons, always in reach: those of the owner, or those of whoever wants to buy. */
export function ItemBar({item, isOwn, page}: {item: WardrobeItem; isOwn: boolean; page: ItemPage}) {
  const navigate = useNavigate()
  const {id, name} = item
  const isForSale = isInStatus('resell', item.statuses) && !isGone(item)
  if (!isOwn && !isForSale) return null
  const [main, second] = isOwn ? (['Edit', 'Care'] as const) : (['Add To Cart', 'Make an Offer'] as const)

  const edit = () => {
    page.log('element_click', {item_id: id, item_name: name, value: 'Edit'})
    navigate('EditProductScreen', {productId: id})
  }
  return (
    <FootBar>
      <Button title={second} style={styles.half} onPress={() => page.open(isOwn ? 'care' : 'offer', second)} />
      <VeskButton
        title={main}
        customContainerStyle={styles.half}
        fill
        size="XLarge"
        isLoading={!isOwn && page.isBusy}
        onPress={() => (isOwn ? edit() : void page.addToCart())}
      />
    </FootBar>
  )
}
