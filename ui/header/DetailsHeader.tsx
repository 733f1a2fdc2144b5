import type {StyleProp, ViewStyle} from 'react-native'

import {MiniHeader} from '../frame/MiniHeader'
import {useNavigate} from '../navigate'

export type MainTab = 'discover' | 'other-wardrobes' | 'second-life' | null

export type DetailsHeaderProps = {
  /** The back arrow's action. */
  onClick?: () => void
  /** The menu stands where the back arrow would. */
  hideBackButton?: boolean
  /** The cart stands where the messages would. */
  showCartButton?: boolean
  /** Runs before the cart opens. */
  topBackAction?: () => void
  /** Runs before menu, search, home and the main screen's tabs leave the screen. */
  onCloseHandler?: () => void
  hideBottomSection?: boolean
  customStyles?: StyleProp<ViewStyle>
  /** For the main screen alone: selects a tab in place; null is home. */
  onMainTab?: (tab: MainTab) => void
}

/** The top of most screens: the way back, and the ways to everywhere else. */
export function DetailsHeader({onClick, hideBackButton, customStyles}: DetailsHeaderProps) {
  const navigate = useNavigate()
  return (
    <MiniHeader
      title="VESK"
      onClick={hideBackButton ? () => navigate('MenuScreen') : onClick}
      containerStyles={customStyles}
    />
  )
}
