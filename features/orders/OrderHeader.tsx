import type {StyleProp, ViewStyle} from 'react-native'

import type {OrderParty, OrderViewType} from '@/api/records/orders'

/** What the header reads of an order of any kind. */
export type HeadedOrder = {
  type?: string
  status?: string
  status_name?: string
  created_at?: string
  buyer?: OrderParty
  seller?: OrderParty
  sender?: OrderParty
  receiver?: OrderParty
}

export type OrderHeaderProps = {
  item: HeadedOrder
  viewType?: OrderViewType
  detailsView?: boolean
  style?: StyleProp<ViewStyle>
}

export function OrderHeader(_props: OrderHeaderProps) {
  return null
}
