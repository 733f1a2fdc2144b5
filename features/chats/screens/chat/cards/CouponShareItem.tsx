import type {SharedOf} from '@/api/records/chats'
import {FitWidthImage} from '@/ui/images/FitWidthImage'
import {imageConstants} from '@/ui/images/imageConstants'

export const CouponShareItem = ({item}: {item: SharedOf<'COUPON'>}) => (
  <FitWidthImage source={item.img || imageConstants.noPicture} ratio={2} />
)
