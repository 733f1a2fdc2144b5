import {useRef} from 'react'
import {Pressable, Text, View} from 'react-native'

import {space, themed} from '../theme/themed'
import {Overlay} from './Overlay'

type Props = {
  mainText: string
  title?: string
  onSubmit?: () => unknown
  onCancel?: () => unknown
  /** Makes the dialog a notice with the single button "OK". */
  onAccept?: () => void
  submitBtnText?: string
}

const useStyles = themed(theme => ({
  layer: {flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: 'rgba(0,0,0,0.3)'},
  card: {width: '80%', borderRadius: 15, overflow: 'hidden', backgroundColor: theme.themeMainBackgroundColor},
  title: {color: theme.themeMainFontColor, fontSize: 18, textAlign: 'center', paddingTop: space.l},
  text: {color: theme.themeMainFontColor, fontSize: 14, textAlign: 'center', padding: space.xl},
  buttons: {flexDirection: 'row'},
  button: {flex: 1, height: 48, alignItems: 'center', justifyContent: 'center'},
  label: {color: theme.themeMainFontColor, fontSize: 12},
}))

function Button({label, onPress}: {label: string; onPress?: () => unknown}) {
  const styles = useStyles()
  return (
    <Pressable style={styles.button} accessibilityRole="button" onPress={() => void onPress?.()}>
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  )
}

/** Asks before something happens, and stays until it has happened. */
export function ConfirmModal({mainText, title, onSubmit, onCancel, onAccept, submitBtnText = 'Continue'}: Props) {
  const styles = useStyles()
  const isRunning = useRef(false)
  const handleContinuePress = async () => {
    if (isRunning.current) return
    isRunning.current = true
    try {
      await onSubmit?.()
      await onCancel?.()
    } finally {
      isRunning.current = false
    }
  }
  return (
    <Overlay order={1000000}>
      <Pressable style={styles.layer} accessible={false} onPress={() => void (onAccept ?? onCancel)?.()}>
        <View style={styles.card} role="alertdialog">
          {!!title && <Text style={styles.title}>{title}</Text>}
          <Text style={styles.text}>{mainText}</Text>
          <View style={styles.buttons}>
            {onAccept ? (
              <Button label="OK" onPress={onAccept} />
            ) : (
              <>
                <Button label="Cancel" onPress={onCancel} />
                <Button label={submitBtnText} onPress={handleContinuePress} />
              </>
            )}
          </View>
        </View>
      </Pressable>
    </Overlay>
  )
}
