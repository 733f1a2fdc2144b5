import type {ReactNode} from 'react'

import {ChevronDownIcon} from '../icons/ChevronDownIcon'
import {ChevronRightIcon} from '../icons/ChevronRightIcon'
import {ChevronUpIcon} from '../icons/ChevronUpIcon'
import {size} from '../theme/themed'
import {Row, type RowProps} from './Row'

type Props = RowProps & {
  /** The row opens what stands below it, and this tells whether it is open. Other rows lead to another page. */
  isOpen?: boolean
  /** A count or a badge before the arrow. */
  children?: ReactNode
}

/** A row that leads on. What acts at once is an `ActionRow`. */
export function MenuRow({isOpen, children, ...row}: Props) {
  const Arrow = isOpen === undefined ? ChevronRightIcon : isOpen ? ChevronUpIcon : ChevronDownIcon
  return (
    <Row aria-expanded={isOpen} {...row}>
      {children}
      <Arrow size={size.chevron} />
    </Row>
  )
}
