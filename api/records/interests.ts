import type {Id} from '../route'
import type {Brand, Gender} from './startup'

/** What a profile is interested in; the feeds fill their first filters from it. */
export type InterestPreferences = {
  gender?: Gender[]
  types?: {id: Id; value: string}[]
  categories?: {id: Id; value?: string; path?: string; name?: string}[]
  sizes?: {
    id: Id
    value: string
    type?: 'sizes_clothing' | 'sizes_footwear'
    group?: {name?: string}
    data?: {table?: {print?: string; international?: string; age?: string}}
  }[]
  colours?: {id: Id; value: string}[]
  brands?: Brand[]
}

/** The interests that a profile saves. A list that is absent stays as it was. */
export type ChosenInterests = {
  gender?: Id[]
  types?: string[]
  categories?: Id[]
  sizes?: Id[]
  colours?: Id[]
  brands?: Id[]
}
/** One kind of size can change without the other. */
export type ChosenSizes = {sizes_clothing?: (Id | null)[]; sizes_footwear?: (Id | null)[]}
