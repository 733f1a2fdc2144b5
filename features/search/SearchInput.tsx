import {useEffect, useEffectEvent, useState, type ReactNode, type Ref} from 'react'
import {StyleSheet, View, type StyleProp, type TextInput, type ViewStyle} from 'react-native'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {SearchField} from '@/ui/forms/text/SearchField'
import {space} from '@/ui/theme/themed'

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
  mainViewStyles?: StyleProp<ViewStyle>
}

const usual = 'Search for items, brands or members'
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.m, marginHorizontal: space.page},
  field: {flex: 1, minWidth: 110},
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
    <View style={[styles.row, props.mainViewStyles]}>
      <View style={styles.field}>
        <SearchField
          inputRef={props.inputRef}
          value={phrase}
          onChangeText={setPhrase}
          placeholder={placeholder ?? (isFocused ? undefined : usual)}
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
        />
      </View>
      {props.rightElement?.()}
    </View>
  )
}
