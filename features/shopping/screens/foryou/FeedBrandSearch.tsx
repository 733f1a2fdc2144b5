import type {Brand} from '@/api/records/startup'
import {api} from '@/api/table'
import {BrandSearch} from '@/features/search/BrandSearch'
import {women} from '@/lib/genders'
import {useAppSelector} from '@/store'
import {getProfileGenderId} from '@/store/selectors'
import {usePagedList} from '@/ui/lists/usePagedList'

type Props = {phrase: string; onChoose: (brand: Brand) => void; onClose: () => void}

/** Finds the brand to which the feed is narrowed. */
export function FeedBrandSearch({phrase, onChoose, onClose}: Props) {
  const gender = useAppSelector(getProfileGenderId) ?? women
  const brands = usePagedList(
    page =>
      api.getBrandsWithFilledCategories({
        has_logo: 1,
        has_categories: 1,
        gender,
        page,
        per_page: 20,
        review: 1,
        unique_category: true,
        priority: 1,
        phrase: '',
      }),
    {version: '6.3'},
  )
  return (
    <BrandSearch
      typedBefore={phrase}
      brands={brands}
      genderId={gender}
      handleClickBrand={onChoose}
      customCancel={onClose}
    />
  )
}
