import {StyleSheet, View} from 'react-native'
import {SvgXml} from 'react-native-svg'

import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {heartDrawing} from '@/ui/icons/drawings'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

type Props = {isOpened: boolean; onModalClose: () => void}

const styles = StyleSheet.create({
  page: {alignItems: 'center', gap: space.l, padding: space.page, paddingBottom: space.xl},
  text: {textAlign: 'center'},
})

/** Says that a search was saved, and what comes of it. */
export function FiltersSavedModal({isOpened, onModalClose}: Props) {
  const translate = useTranslate()
  return (
    <BottomSheet label="Saved Filters" isOpen={isOpened} onClose={onModalClose}>
      <View style={styles.page}>
        <SvgXml xml={heartDrawing} height={70} aria-hidden />
        <Text type="title" style={styles.text}>
          {translate('Great Choice!\nYour Search Has Been Saved')}
        </Text>
        <Text type="body" style={styles.text}>
          {translate('You will be notified when new items appear for your search')}
        </Text>
        <VeskButton title="Back to Shopping" fill onPress={onModalClose} />
      </View>
    </BottomSheet>
  )
}
