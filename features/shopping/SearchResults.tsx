import {ScrollView, StyleSheet} from 'react-native'

import type {SearchSuggestion} from '@/api/records/search'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {SearchIcon} from '@/ui/icons/SearchIcon'
import {Avatar} from '@/ui/images/Avatar'
import {useReplace} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {size, space} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {Touchable} from '@/ui/Touchable'

export type SearchResultsProps = {
  /** What was typed. */
  phrase: string
  searchResults: readonly SearchSuggestion[]
  handleChooseFoundPhrase: (text: string, hasPost?: boolean) => void
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: size.touch, paddingHorizontal: space.page},
  text: {flex: 1},
})

const feeds: Partial<Record<SearchSuggestion['type'], string>> = {marketplace: 'Marketplace', foryou: 'For You'}

/** Where a row leads that has no words of its own to search for. */
const targetOf = (type: SearchSuggestion['type'], phrase: string) =>
  ({
    marketplace: {phrase, redirectToMarketplace: true},
    foryou: {phrase, redirectToForYou: true},
    noresults: {refresh: true, redirectToForYou: true},
  })[type as string]

/** What a search field suggests for what is typed into it. */
export function SearchResults({phrase, searchResults, handleChooseFoundPhrase}: SearchResultsProps) {
  const translate = useTranslate()
  const replace = useReplace()
  const {themeGrayFontColor} = useTheme()

  const press = ({type, phrase: found, name, hasPost}: SearchSuggestion) => {
    const words = found || name
    if (words) return handleChooseFoundPhrase(words, hasPost)
    const target = targetOf(type, phrase)
    if (target) replace('HomeScreen', target)
  }
  return (
    <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
      {searchResults.map(row => (
        <Touchable key={row.phrase || row.name || row.type} style={styles.row} onPress={() => press(row)}>
          {row.type !== 'users' && <SearchIcon size={18} color={themeGrayFontColor} />}
          {(row.type === 'users' || row.type === 'socials_users') && <Avatar url={row.avatar} place="chat" />}
          <Text type="name" style={styles.text} numberOfLines={1}>
            {row.type === 'noresults' ? 'We found similar offers' : (row.phrase || row.name || phrase).toLowerCase()}
          </Text>
          {feeds[row.type] && (
            <Text type="note" tone="secondary">
              {`${translate(feeds[row.type])} ${row.count}`}
            </Text>
          )}
        </Touchable>
      ))}
    </ScrollView>
  )
}
