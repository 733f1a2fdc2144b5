import {StyleSheet} from 'react-native'

import {typeStyles} from '@/ui/theme/fonts'
import {space} from '@/ui/theme/themed'
import {VeskButton} from '@/ui/forms/VeskButton'

const styles = StyleSheet.create({
  inPanel: {width: 150, alignSelf: 'center', marginTop: space.s},
  onPage: {marginTop: space.m},
})

type Props = {
  /** In English. */
  title: string
  isBusy?: boolean
  disabled?: boolean
  /** It is the main button of a screen, not one of a panel. */
  isPage?: boolean
  onPress: () => void
}

/** Sends what stands above it. */
export function SaveButton({title, isBusy, disabled, isPage, onPress}: Props) {
  return (
    <VeskButton
      title={title}
      size={isPage ? undefined : 'medium'}
      fill={isPage}
      isLoading={isBusy}
      disabled={disabled}
      customStyles={isPage ? styles.onPage : styles.inPanel}
      customLabelStyles={!isPage && typeStyles.name}
      onPress={onPress}
    />
  )
}
