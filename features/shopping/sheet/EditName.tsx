import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {useIsStillHere} from '@/ui/navigate'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

type Props = {
  isOpen: boolean
  onClose: () => void
  /** Answers whether the name was taken. */
  onSave: (name: string) => Promise<boolean>
}

type Typed = {name: string; setName: (name: string) => void}

const styles = StyleSheet.create({
  page: {gap: space.l, padding: space.page, paddingBottom: space.xl},
  title: {textAlign: 'center'},
})

function NameForm({name, setName, onClose, onSave}: Omit<Props, 'isOpen'> & Typed) {
  const translate = useTranslate()
  const isStillHere = useIsStillHere()
  const save = async () => {
    if (!(await onSave(name.trim())) || !isStillHere()) return
    setName('')
    onClose()
  }
  return (
    <View style={styles.page}>
      <Text type="heading" style={styles.title}>
        {translate('Edit Name')}
      </Text>
      <TextCustomInput placeholder="Enter name" errorCode="name" value={name} onChangeText={setName} />
      <VeskButton title="Save" disabled={!name.trim()} fill onPress={() => void save()} />
    </View>
  )
}

/** Gives a saved search another name. What was typed last stays until it is saved. */
export function EditName({isOpen, ...form}: Props) {
  const [name, setName] = useState('')
  return (
    <BottomSheet label="Edit Name" isOpen={isOpen} onClose={form.onClose}>
      <NameForm {...form} name={name} setName={setName} />
    </BottomSheet>
  )
}
