import {StyleSheet} from 'react-native'

import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {MiniHeader} from '@/ui/frame/MiniHeader'
import {SearchIcon} from '@/ui/icons/SearchIcon'
import {radius, size, space} from '@/ui/theme/themed'

type Props = {
  value: string
  onChangeText: (text: string) => void
  placeholder: string
  onFocus: () => void
}

const styles = StyleSheet.create({
  field: {marginBottom: 0},
  input: {height: size.touch, fontSize: 14, borderRadius: radius.field},
  header: {marginVertical: space.s},
})

/** The top of a screen that searches: the way back, and the field. */
export function SearchHeader({value, onChangeText, placeholder, onFocus}: Props) {
  return (
    <MiniHeader
      containerStyles={styles.header}
      content={
        <TextCustomInput
          name="search"
          errorCode="search"
          theme="grey"
          ignoreLabel
          ignorePlaceholderAsLabel
          autoCapitalize="none"
          returnKeyType="search"
          value={value}
          onChangeText={onChangeText}
          handleClearInput={() => onChangeText('')}
          placeholder={placeholder}
          left={<SearchIcon size={18} />}
          onFocusAction={onFocus}
          customViewStyles={styles.field}
          customStyles={styles.input}
        />
      }
    />
  )
}
