import {StyleSheet} from 'react-native'

import type {WardrobeItem} from '@/api/records/wardrobe'
import {isGone, isInStatus} from '@/lib/itemStatus'
import {Button} from '@/ui/forms/Button'
import {VeskButton} from '@/ui/forms/VeskButton'
import {FootBar} from '@/ui/frame/FootBar'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {useNavigate} from '@/ui/navigate'
import {share} from '@/ui/theme/themed'
import {useCheckAuth} from '@/ui/useCheckAuth'
import type {ItemPage} from './useItemPage'

const styles = StyleSheet.create({part: share})

type Props = {item: WardrobeItem; isOwn: boolean; page: ItemPage}

function OwnerBar({item: {id, name}, page}: Props) {
  const navigate = useNavigate()
  const edit = () => {
    page.log('element_click', {item_id: id, item_name: name, value: 'Edit'})
    navigate('EditProductScreen', {productId: id})
  }
  return (
    <FootBar>
      <Button title="Care" style={styles.part} onPress={() => page.open('care', 'Care')} />
      <VeskButton title="Edit" customContainerStyle={styles.part} fill size="XLarge" onPress={edit} />
    </FootBar>
  )
}

function VisitorBar({item, page}: Props) {
  const navigate = useNavigate()
  const translate = useTranslate()
  const checkAuthHandler = useCheckAuth()
  const isForSale = isInStatus('resell', item.statuses)
  const isForSwap = isInStatus('swap', item.statuses)
  if (isGone(item) || (!isForSale && !isForSwap)) return null
  const swap = () => checkAuthHandler() && navigate('SwapSendRequestScreen', {swapRequestProductId: item.id})
  if (!isForSale)
    return (
      <FootBar>
        <VeskButton title="Ask to Swap" customContainerStyle={styles.part} fill size="XLarge" onPress={swap} />
      </FootBar>
    )
  return (
    <FootBar>
      {isForSwap && <Button title="Swap" onPress={swap} />}
      <Button
        // Three buttons leave no room for more on narrow phones.
        title={isForSwap ? 'Offer' : 'Make an Offer'}
        aria-label={translate('Make an Offer')}
        style={styles.part}
        onPress={() => page.open('offer', 'Make an Offer')}
      />
      <VeskButton
        title="Add To Cart"
        customContainerStyle={styles.part}
        fill
        size="XLarge"
        isLoading={page.isBusy}
        onPress={() => void page.addToCart()}
      />
    </FootBar>
  )
}

/** The page's main buttons, always in reach: those of the owner, or those of whoever wants to have the item. */
export const ItemBar = (props: Props) => (props.isOwn ? <OwnerBar {...props} /> : <VisitorBar {...props} />)
