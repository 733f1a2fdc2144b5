import {StyleSheet, View} from 'react-native'

import {CartIcon} from '@/ui/icons/CartIcon'
import {ReloadIcon} from '@/ui/icons/ReloadIcon'
import {StarIcon} from '@/ui/icons/StarIcon'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {OptionTile} from '@/ui/overlay/OptionTile'
import {space} from '@/ui/theme/themed'

type Props = {
  isOpen: boolean
  hasProduct: boolean
  onWish: () => void
  onHistory: () => void
  onCart: () => void
  onClose: () => void
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: space.gap, padding: space.page, paddingBottom: space.xl},
})

export const MoreOptions = ({isOpen, hasProduct, onWish, onHistory, onCart, onClose}: Props) => (
  <BottomSheet label="More" isOpen={isOpen} onClose={onClose}>
    <View style={styles.row}>
      <OptionTile title="Wishlist" icon={<StarIcon />} disabled={!hasProduct} onPress={onWish} />
      <OptionTile title="Site History" icon={<ReloadIcon />} onPress={onHistory} />
      <OptionTile title="My Cart" icon={<CartIcon />} onPress={onCart} />
    </View>
  </BottomSheet>
)
