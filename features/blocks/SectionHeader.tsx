import type {ReactNode} from 'react'

import type {LinkTarget} from '@/api/records/blocks'

export type SectionHeaderProps = {
  title?: string
  description?: string
  icon?: string
  details?: {title?: string; description?: string}[]
  action?: {link?: LinkTarget | null}
  rightRedirection?: () => ReactNode
  bgStoreColor?: string
  blockTypeName?: string
}

export function SectionHeader(_props: SectionHeaderProps) {
  return null
}
