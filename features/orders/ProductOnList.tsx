import type {ReactNode} from 'react'

import type {Amount, Flag} from '@/api/records/common'
import type {Id} from '@/api/route'

export type ProductOnListProps = {
  img?: string | null
  name?: string
  quantity?: number
  price?: Amount
  currency?: string
  productId: Id
  handleProductRedirect?: (id: Id, name?: string) => void
  buttonElement?: ReactNode
  topSenderContent?: ReactNode
  bottomSenderContent?: ReactNode
  handleCheckboxClick?: (isTicked: boolean) => void
  checkboxText?: string
  isResellForCharity?: Flag
  isResellForSchool?: Flag
  isPresell?: Flag
}

export function ProductOnList(_props: ProductOnListProps) {
  return null
}
