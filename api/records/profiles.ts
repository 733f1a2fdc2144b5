import type {Id} from '../route'
import type {SignedIn} from './auth'
import type {Brand} from './startup'

/** The active profile of the person who is signed in. */
export type ActiveProfile = {
  id: Id
  username: string
  name?: string
  firstname?: string
  lastname?: string | null
  profile_name?: string
  profile_group?: Id | null
  gender?: {id: Id; name?: string} | null
  /** A developer's profile: its requests are traced, and its taps reach no outside analytics. */
  dev?: boolean
  /** May add marketing events. */
  marketing?: boolean
  has_preferences_brands?: boolean
  date_of_birth?: string | null
  /** What the member says of themselves. */
  description?: string | null
  website?: string | null
  region?: {id?: Id; name: string} | null
  avatar?: string | null
  followers?: number
  following?: number
  rating?: number
  reviews?: number
  wardrobe?: number
}

/** One of the profiles that an account holds. */
export type AccountProfile = {id: Id; name: string; avatar?: string | null; active: boolean; default: boolean}
export type ProfileDetails = {id: Id; name: string; avatar?: string | null; region?: {id: Id} | null}
/** Another profile of the account signs in as a person does. */
export type ProfileSignIn = SignedIn & {status: 'success'; session_id: string}
/** The answer to a profile that was saved. */
export type SavedProfile = {status: 'success'; user: {id: Id}}
export type ProfilePreferences = {gender: {id: Id}[]; sizes: {id: Id}[]; brands: Brand[]}
export type ProfileChanges = {name: string; gender_id?: Id; avatar?: string | null; region_id: Id}
/** Whatever a member changes of their own details. The account's own profile is named by `profile_name`. */
export type SentDetails = {
  [
    K in 'name' | 'profile_name' | 'firstname' | 'lastname' | 'username' | 'description' | 'website' | 'date_of_birth'
  ]?: string | null
} & {gender_id?: Id}
