import {StyleSheet, View} from 'react-native'

import {Overlay} from '../overlay/Overlay'
import {radius} from '../theme/themed'
import {useTheme} from '../theme/useTheme'
import {Spinner} from './Spinner'

type Props = {
  backgroundTransparent?: boolean
  isModalInsideLoader?: boolean
  isModalInsideLoaderFullwidth?: boolean
}

const styles = StyleSheet.create({
  layer: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  inModal: {width: '80%', alignSelf: 'center', borderRadius: radius.card},
  wideInModal: {borderRadius: radius.card},
})

/** The busy layer over the whole window. */
export function Loader({backgroundTransparent, isModalInsideLoader, isModalInsideLoaderFullwidth}: Props) {
  const {themeMainBackgroundColor} = useTheme()
  const backgroundColor = backgroundTransparent ? 'transparent' : themeMainBackgroundColor
  return (
    <Overlay order={9999} isModal>
      <View
        style={[
          styles.layer,
          {backgroundColor},
          isModalInsideLoaderFullwidth && styles.wideInModal,
          isModalInsideLoader && styles.inModal,
        ]}
        aria-busy
      >
        <Spinner size="large" />
      </View>
    </Overlay>
  )
}
