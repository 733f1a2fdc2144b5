import {ActivityIndicator, View, type StyleProp, type ViewStyle} from 'react-native'

import {CameraIcon} from '@/ui/icons/CameraIcon'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {radius, themed} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {buttonWidth, FieldButton} from './FieldButton'

const useStyles = themed(theme => ({
  busy: {position: 'absolute', right: 0, top: 0, bottom: 0, width: buttonWidth, justifyContent: 'center'},
  cap: {
    borderTopRightRadius: radius.pill,
    borderBottomRightRadius: radius.pill,
    backgroundColor: theme.homeConnectBackground,
  },
  // Inside the line around the field.
  outlined: {margin: 1, borderTopRightRadius: radius.field - 1, borderBottomRightRadius: radius.field - 1},
}))

export type AdornmentProps = {
  isLoading?: boolean
  customLoaderStyles?: StyleProp<ViewStyle>
  customLoaderIconColor?: string
  handleImageSearch?: () => void
  handleClearInput?: () => void
  /** Leaves room for a button of the caller's at the right of the clear button. */
  isRightElement?: boolean
  isRightElementCustomValue?: number
}

type Props = AdornmentProps & {isGrey: boolean; isEmpty: boolean}

const clearButtonPlace = ({isRightElementCustomValue, isRightElement, handleImageSearch}: AdornmentProps) =>
  isRightElementCustomValue ?? (isRightElement ? 105 : handleImageSearch ? buttonWidth : 0)

/** How much of the field's right end the text leaves free for them. */
export const adornedWidth = (props: AdornmentProps) =>
  clearButtonPlace(props) + (props.handleClearInput || (props.isLoading && !props.handleImageSearch) ? buttonWidth : 0)

/** What a search field has at its right end: a sign that it searches, search by picture, and a way to empty it. */
export function Adornments({isGrey, isEmpty, isLoading, handleImageSearch, handleClearInput, ...look}: Props) {
  const styles = useStyles()
  const {themeMainFontColor} = useTheme()
  const right = clearButtonPlace({...look, handleImageSearch})
  return (
    <>
      {isLoading && (
        <View style={[styles.busy, isGrey && styles.cap, look.customLoaderStyles]}>
          <ActivityIndicator size="small" color={look.customLoaderIconColor ?? themeMainFontColor} />
        </View>
      )}
      {handleImageSearch && !isLoading && (
        <FieldButton
          label="Search by picture"
          style={[styles.cap, !isGrey && styles.outlined]}
          onPress={handleImageSearch}
        >
          <CameraIcon size={18} />
        </FieldButton>
      )}
      {handleClearInput && !isLoading && !isEmpty && (
        <FieldButton label="Clear" style={{right}} onPress={handleClearInput}>
          <CloseIcon size={16} />
        </FieldButton>
      )}
    </>
  )
}
