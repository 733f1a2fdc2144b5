import {StyleSheet, View} from 'react-native'

import {Button} from '@/ui/forms/Button'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {useForm} from '@/ui/forms/useForm'
import {space} from '@/ui/theme/themed'

type Props = {
  onSendEmail: (email: string) => void
  onSendPhone: (phone: string) => void
  onFindFacebook: () => void
}

const empty = {value: '', isValid: false}

const styles = StyleSheet.create({
  panel: {gap: space.l},
  line: {flexDirection: 'row', alignItems: 'flex-start', gap: space.m},
  field: {flex: 1, marginBottom: 0},
  button: {width: 90},
})

/** The three ways to look for friends among the members. */
export function FindFriends({onSendEmail, onSendPhone, onFindFacebook}: Props) {
  const [{inputs}, input] = useForm({email: empty, phone: empty})
  const line = (name: 'email' | 'phone', placeholder: string, onSend: (value: string) => void) => {
    const {value} = inputs[name]
    const find = () => onSend(value.trim())
    return (
      <View style={styles.line}>
        <TextCustomInput
          name={name}
          placeholder={placeholder}
          ignoreLabel
          errorCode={name}
          inputMode={name === 'email' ? 'email' : 'tel'}
          autoCapitalize="none"
          returnKeyType="search"
          value={value}
          onChangeText={text => input(name, text, !!text.trim())}
          onSubmitEditing={find}
          customViewStyles={styles.field}
        />
        <Button title="Find" style={styles.button} onPress={find} />
      </View>
    )
  }
  return (
    <View style={styles.panel}>
      {line('email', 'Email', onSendEmail)}
      {line('phone', 'Phone', onSendPhone)}
      <Button title="Find Facebook Friends" onPress={onFindFacebook} />
    </View>
  )
}
