import type {Flag} from '@/api/records/common'

export type ResellTypeProps = {
  isResellForCharity?: Flag
  isResellForSchool?: Flag
  isPresell?: Flag
}

export function ResellType(_props: ResellTypeProps) {
  return null
}
