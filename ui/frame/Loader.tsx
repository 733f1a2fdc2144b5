import {ActivityIndicator, View} from 'react-native'

import {Overlay} from '../overlay/Overlay'
import {themed} from '../theme/themed'

type Props = {
  backgroundTransparent?: boolean
  isModalInsideLoader?: boolean
  isModalInsideLoaderFullwidth?: boolean
}

const useStyles = themed(theme => ({
  layer: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.themeMainBackgroundColor},
  transparent: {backgroundColor: 'transparent'},
  inModal: {width: '80%', alignSelf: 'center', borderRadius: 15},
  wideInModal: {borderRadius: 15},
}))

/** The busy layer over the whole window. */
export function Loader({backgroundTransparent, isModalInsideLoader, isModalInsideLoaderFullwidth}: Props) {
  const styles = useStyles()
  return (
    <Overlay order={9999}>
      <View
        style={[
          styles.layer,
          backgroundTransparent && styles.transparent,
          isModalInsideLoader && styles.inModal,
          isModalInsideLoaderFullwidth && styles.wideInModal,
        ]}
      >
        <ActivityIndicator size="large" color="#3D996E" accessibilityLabel="Loading" />
      </View>
    </Overlay>
  )
}
