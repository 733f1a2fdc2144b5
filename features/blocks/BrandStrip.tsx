import type {Brand} from '@/api/records/startup'
import type {Id} from '@/api/route'

export type BrandStripProps = {
  brands: Brand[]
  size?: number
  selectedId?: Id
  onPress: (brand: Brand) => void
}

export function BrandStrip(_props: BrandStripProps) {
  return null
}
