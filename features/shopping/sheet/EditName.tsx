import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

type Props = {
  isOpen: boolean
  onClose: () => void
  /** Answers whether the name was taken. */
  onSave: (name: string) => Promise<boolean>
}

const styles = StyleSheet.create({
  page: {gap: space.l, padding: space.page, paddingBottom: space.xl},
  title: {textAlign: 'center'},
})

/** Gives a saved search another name. What was typed last stays until it is saved. */
export function EditName({isOpen, onClose, onSave}: Props) {
  const translate = useTranslate()
  const [name, setName] = useState('')
  const save = async () => {
    if (!(await onSave(name.trim()))) return
    setName('')
    onClose()
  }
  return (
    <BottomSheet label="Edit Name" isOpen={isOpen} onClose={onClose}>
      <View style={styles.page}>
        <Text type="heading" style={styles.title}>
          {translate('Edit Name')}
        </Text>
        <TextCustomInput placeholder="Enter name" errorCode="name" value={name} onChangeText={setName} />
        <VeskButton title={translate('Save')} disabled={!name.trim()} fill onPress={() => void save()} />
      </View>
    </BottomSheet>
  )
}
