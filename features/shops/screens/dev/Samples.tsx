import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {VeskButton} from '@/ui/forms/VeskButton'
import {SearchIcon} from '@/ui/icons/SearchIcon'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'

/** The ground of the sample pages, in every theme. */
export const sampleGround = '#F2EFE8'

const styles = StyleSheet.create({buttons: {gap: 10}})

/** One of each kind of text field. */
export function SampleInputs() {
  const [, setText] = useState('')
  return (
    <View style={{paddingVertical: space.page}}>
      <TextCustomInput placeholder="First Name" onChangeText={setText} />
      <TextCustomInput theme="grey" placeholder="Search" onChangeText={setText} />
      <TextCustomInput
        theme="grey"
        placeholder="Search"
        left={<SearchIcon size={18} color={colors.black} />}
        onChangeText={setText}
      />
    </View>
  )
}

export type Sample = {type: string; size?: 'small' | 'large'; title?: string}
export const buttonTypes: Sample[] = ['green', 'black', 'red', 'blue', 'white', 'grey'].map(type => ({type}))

/** Main buttons that do nothing. */
export const SampleButtons = ({buttons}: {buttons: readonly Sample[]}) => (
  <View style={styles.buttons}>
    {buttons.map(({title = 'Vesk Button', ...look}, at) => (
      <VeskButton key={at} {...look} fill title={title} onPress={() => {}} />
    ))}
  </View>
)
