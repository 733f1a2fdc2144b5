import {StyleSheet} from 'react-native'

import {SearchField} from '@/ui/forms/text/SearchField'
import {MiniHeader} from '@/ui/frame/MiniHeader'
import {space} from '@/ui/theme/themed'

type Props = {
  value: string
  onChangeText: (text: string) => void
  placeholder: string
  onFocus: () => void
  borderRadius?: number
}

const styles = StyleSheet.create({header: {marginVertical: space.s}})

/** The top of a screen that searches: the way back, and the field. */
export function SearchHeader({value, onChangeText, placeholder, onFocus, borderRadius}: Props) {
  return (
    <MiniHeader
      containerStyles={styles.header}
      content={
        <SearchField
          value={value}
          onChangeText={onChangeText}
          handleClearInput={() => onChangeText('')}
          placeholder={placeholder}
          onFocusAction={onFocus}
          borderRadius={borderRadius}
        />
      }
    />
  )
}
