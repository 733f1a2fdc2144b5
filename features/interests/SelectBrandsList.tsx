import type {Brand} from '@/api/records/startup'
import type {Id} from '@/api/route'

export type SelectBrandsListProps = {
  /** What is chosen, in order. */
  brands: Brand[]
  selectedIds: Id[]
  genderId?: Id
  isNewProfileView?: boolean
  handleClickBrand: (brand: Brand) => void
  onSortEnd: (from: number, to: number) => void
  handleBrandsSave: () => void
  backHandler: () => void
}

export function SelectBrandsList(_props: SelectBrandsListProps) {
  return null
}
