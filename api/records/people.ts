import type {Id} from '../route'

/** One member in a list of people. */
export type UserRow = {
  id?: Id
  username: string
  avatar?: string | null
  /** How many items the member's wardrobe holds. */
  wardrobe?: number
  /** Whether the signed-in person follows the member. */
  following?: boolean
  type?: string
}
