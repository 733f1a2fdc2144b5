import {StyleSheet, View} from 'react-native'

import {VeskLogo} from '../header/VeskLogo'
import {useTranslate} from '../i18n/useTranslate'

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  logo: {transform: 'scale(1.4)'},
})

/** Stands there until the first screen does. In browsers `public/index.html` shows the same before any script runs. */
export function StartLogo() {
  const translate = useTranslate()
  return (
    <View style={styles.page} role="progressbar" aria-label={translate('Loading')}>
      <View style={styles.logo}>
        <VeskLogo />
      </View>
    </View>
  )
}
