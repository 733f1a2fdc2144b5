import {useRef, useState} from 'react'
import {ActivityIndicator, View} from 'react-native'

import {report} from '@/platform/crash'
import type {English} from '../i18n/translate'
import {useTranslate} from '../i18n/useTranslate'
import {Text} from '../Text'
import {size, space, themed} from '../theme/themed'
import {Touchable} from '../Touchable'
import {Dialog} from './Dialog'

type Props = {
  /** The question. */
  mainText: English
  title?: English
  /** The dialog stays when it gives false, or fails. */
  onSubmit?: () => unknown
  /** Closes the dialog: after "Cancel", and after the action. */
  onCancel?: () => unknown
  /** Makes the dialog a notice with the single button "OK". */
  onAccept?: () => void
  submitBtnText?: string
  cancelBtnText?: string
}

const useStyles = themed(theme => ({
  texts: {gap: space.m, paddingHorizontal: space.l, paddingVertical: space.xl},
  text: {textAlign: 'center'},
  buttons: {flexDirection: 'row', borderTopWidth: 1, borderColor: theme.themeGrayBackgroundColor},
  button: {flex: 1, minHeight: size.touch, alignItems: 'center', justifyContent: 'center'},
  divided: {borderLeftWidth: 1, borderColor: theme.themeGrayBackgroundColor},
  label: {fontSize: 12},
}))

/** Asks before something happens, and stays until it has happened. */
export function ConfirmModal({mainText, title, onSubmit, onCancel, onAccept, ...buttons}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const isRunning = useRef(false)
  const [isBusy, setIsBusy] = useState(false)

  const act = async () => {
    const isDone = await onSubmit?.()
    if (isDone !== false) await onCancel?.()
  }
  const handleContinuePress = async () => {
    if (isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    // Whoever asks tells the user of a failure; the question then stands again.
    await act().catch(report)
    isRunning.current = false
    setIsBusy(false)
  }
  const dismiss = () => {
    if (!isRunning.current) void (onAccept ?? onCancel)?.()
  }

  return (
    <Dialog role="alertdialog" aria-label={translate(title ?? mainText)} order={1000000} onDismiss={dismiss}>
      <View style={styles.texts}>
        {!!title && (
          <Text type="heading" style={styles.text}>
            {translate(title)}
          </Text>
        )}
        <Text type="body" style={styles.text}>
          {translate(mainText)}
        </Text>
      </View>
      <View style={styles.buttons}>
        {!onAccept && (
          <Touchable style={styles.button} onPress={dismiss}>
            <Text type="body" style={styles.label}>
              {translate(buttons.cancelBtnText || 'Cancel')}
            </Text>
          </Touchable>
        )}
        <Touchable
          style={[styles.button, !onAccept && styles.divided]}
          aria-busy={isBusy}
          onPress={onAccept ?? (() => void handleContinuePress())}
        >
          {isBusy ? (
            <ActivityIndicator size="small" />
          ) : (
            <Text type="body" style={!onAccept && styles.label}>
              {translate(onAccept ? 'OK' : buttons.submitBtnText || 'Continue')}
            </Text>
          )}
        </Touchable>
      </View>
    </Dialog>
  )
}
