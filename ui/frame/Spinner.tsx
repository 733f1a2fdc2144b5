import {ActivityIndicator, type StyleProp, type ViewStyle} from 'react-native'

import {useTranslate} from '../i18n/useTranslate'
import {colors} from '../theme/colors'

type Props = {size?: 'small' | 'large'; style?: StyleProp<ViewStyle>}

/** Something is on its way. */
export function Spinner({size, style}: Props) {
  const translate = useTranslate()
  return <ActivityIndicator size={size} color={colors.accent} style={style} aria-label={translate('Loading')} />
}
