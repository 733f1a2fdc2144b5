import {useEffect, useEffectEvent, useState, type ReactNode, type Ref} from 'react'
import {StyleSheet, View, type StyleProp, type TextInput, type TextStyle, type ViewStyle} from 'react-native'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {SearchIcon} from '@/ui/icons/SearchIcon'
import {size, space} from '@/ui/theme/themed'

type Props = {
  phrase?: string
  setPhrase: (phrase: string) => void
  /** Gets each phrase that isn't empty, and the first one at once. */
  handleSearchInput?: (phrase: string) => void
  /** Gets nothing found whenever there is no phrase. */
  setSearchResults?: (results: []) => void
  /** "Users" keeps the phrases among those for members. */
  currentTab?: string
  placeholder?: string
  onFocusAction?: () => void
  onBlurAction?: () => void
  onSubmitEditing?: () => void
  handleClearInput?: () => void
  isLoading?: boolean
  /** No phrase is kept. */
  ignoreSavingSearchHistory?: boolean
  inputRef?: Ref<TextInput>
  rightElement?: () => ReactNode
  customStyles?: StyleProp<TextStyle>
  customAfterStyles?: StyleProp<TextStyle>
  customContainerStyles?: StyleProp<ViewStyle>
  mainViewStyles?: StyleProp<ViewStyle>
}

const usual = 'Search for items, brands or members'
const styles = StyleSheet.create({
  box: {marginHorizontal: space.page},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.m},
  field: {flex: 1, width: undefined, minWidth: 110, marginBottom: 0},
  input: {height: size.touch, fontSize: 14},
})

/** The search field above a list. What one has searched for is kept; the search itself is its host's. */
export function SearchInput({phrase = '', setPhrase, placeholder, ...props}: Props) {
  const {send} = useServer({outlives: true})
  const [isFocused, setFocused] = useState(false)

  const tell = useEffectEvent(() => {
    if (phrase) props.handleSearchInput?.(phrase)
    else props.setSearchResults?.([])
  })
  useEffect(() => tell(), [phrase])

  const end = () => {
    setFocused(false)
    if (!phrase || props.ignoreSavingSearchHistory) return
    const kind = props.currentTab === 'Users' ? 'users' : 'products'
    void send('POST', api.addSearchHistories(kind), {body: {phrase}, silent: true})
  }
  return (
    <View style={[styles.box, props.mainViewStyles]}>
      <View style={[styles.row, props.customContainerStyles]}>
        <TextCustomInput
          name="search-input"
          errorCode="search"
          theme="grey"
          ignoreLabel
          ignorePlaceholderAsLabel
          returnKeyType="search"
          inputRef={props.inputRef}
          value={phrase}
          onChangeText={setPhrase}
          placeholder={placeholder ?? (isFocused ? undefined : usual)}
          left={<SearchIcon size={18} />}
          isLoading={props.isLoading}
          handleClearInput={props.handleClearInput}
          onFocusAction={() => {
            props.onFocusAction?.()
            setFocused(true)
          }}
          onBlurAction={() => {
            props.onBlurAction?.()
            end()
          }}
          onSubmitEditing={() => {
            props.onSubmitEditing?.()
            end()
          }}
          customViewStyles={styles.field}
          customStyles={[styles.input, props.customStyles]}
          customAfterStyles={props.customAfterStyles}
        />
        {props.rightElement?.()}
      </View>
    </View>
  )
}
