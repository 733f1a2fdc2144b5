import {CartIcon} from '@/ui/icons/CartIcon'
import {colors} from '@/ui/theme/colors'
import {CornerButton} from './CornerButton'

/** Leads to the products that a picture or a video shows. */
export const ShopButton = (place: {isAbove?: boolean; onPress: () => void}) => (
  <CornerButton label="Shop Similar" icon={<CartIcon size={18} color={colors.white} />} {...place} />
)
