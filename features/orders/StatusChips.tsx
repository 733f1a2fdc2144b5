import type {StyleProp, ViewStyle} from 'react-native'

import type {StatusChip} from '@/api/records/orders'

export type StatusChipsProps = {
  statuses: StatusChip[]
  activeKey: string | null
  onChange: (chip: StatusChip, at: number) => void
  activeStyle?: StyleProp<ViewStyle>
}

export function StatusChips(_props: StatusChipsProps) {
  return null
}
