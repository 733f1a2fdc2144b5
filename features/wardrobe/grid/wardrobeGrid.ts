import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

import type {WardrobeItem} from '@/api/records/wardrobe'
import type {Id} from '@/api/route'
import type {WardrobeGridEntry} from '../gridEntry'
import type {TileSelection} from '../tapRule'

/** What a host hands on from its route; a link makes texts of all of them. */
type RouteParams = {
  charityId?: Id
  schoolId?: Id
  /** The order that gets the chosen items, or "wall" for a post that is being written. */
  selectedOrderId?: Id
  orderType?: string
  /** What that order holds already. */
  selectedOrderItems?: readonly Id[]
  wallDescription?: string
  wallUploadedImg?: {id: Id; preview?: string}[]
  recyclerID?: Id
  recyclerLogo?: string
  upcycleItemId?: Id
}

/** All that a screen can ask of `NewMyWardrobe`. */
export type NewMyWardrobeProps = {
  navigation?: {goBack: () => void}
  route?: {params?: object}
  /** Only the items that stand so: "lack" is none of the others. */
  routeDisplayStatusProps?: 'lack' | 'resell' | 'swap'
  /** In the wardrobe's own order, whatever its owner chose elsewhere. */
  ignoreSort?: boolean
  /** Without the badges that filter by status. */
  isResellOrSwap?: boolean
  /** False: without these badges and their counts. */
  displayWardrobeFilters?: boolean
  /** What the user likes, in place of what they own. */
  favorites?: boolean
  /** Whose wardrobe is shown when it is not the user's own. */
  foreignUserProfile?: object | null
  foreignUserProfileName?: string
  /** Two large tiles in a row instead of three. */
  isMeView?: boolean
  redirectToResellFormAfterPress?: boolean
  redirectToSwapFormAfterPress?: boolean
  redirectToEbayFormAfterPress?: boolean
  /** Gets each item that is pressed, and what to call once it has changed. */
  manageWardrobeItemPressAction?: (entry: WardrobeGridEntry, reload: () => void) => void
  hideActionModalOnProduct?: boolean
  /** The action for which items are chosen from the start. */
  initialSelectedActionName?: '' | 'donate_external' | 'resell_for_charity' | 'resell_for_school' | 'swap_for_school'
  charityId?: Id
  schoolId?: Id
  donateStepNumber?: number
  /** Submits the selection when it turns true. */
  triggerSubmitSelectedActionNameDonate?: boolean
  /** Hears of each change of the selection. */
  setSelectedProductIdsParentState?: (ids: Id[]) => void
  selectedActionNameDonateFreeShipping?: boolean
  /** Stands above the items, or above the words that there are none. */
  additionalHeader?: () => ReactNode
  singleGridItemCustomContainerStyle?: ViewStyle
  customContainerStyle?: StyleProp<ViewStyle>
  customPaddingHorizontal?: number
  bgTransparent?: boolean
}

/** What the grid gives to those who act on its items. */
export type WardrobeGrid = {
  props: NewMyWardrobeProps
  params: RouteParams
  /** False in somebody else's wardrobe. */
  isOwn: boolean
  isGrouped: boolean
  /** All that is on show, whether it stands in groups or not. */
  entries: readonly WardrobeGridEntry[]
  /** Asks again for what is shown, and for the counts. */
  reload: () => void
}

/** What each tile is told by those who act on its item. */
export type TileActions = TileSelection<WardrobeItem> & {
  handleShowActionBtnModal?: (item: WardrobeItem) => void
  hideActionModalOnProduct?: boolean
}
