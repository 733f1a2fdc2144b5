import {FlatList, StyleSheet, View} from 'react-native'

import type {Id} from '@/api/route'
import {withQuery} from '@/api/route'
import {api} from '@/api/table'
import {Button} from '@/ui/forms/Button'
import {Spinner} from '@/ui/frame/Spinner'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {usePagedList} from '@/ui/lists/usePagedList'
import {space, themed} from '@/ui/theme/themed'
import {ProgrammeLogo} from '../point/ProgrammeLogo'

const useStyles = themed(theme => ({
  strip: {gap: space.m, paddingVertical: 12, backgroundColor: theme.themeGrayBackgroundColor},
}))
const styles = StyleSheet.create({
  title: {paddingHorizontal: space.page},
  row: {gap: space.gap, paddingHorizontal: space.page, alignItems: 'center', minHeight: 50},
})

type Props = {
  type: string
  chosen?: Id
  /** Stands first, since it was chosen elsewhere. */
  first?: Id
  onChoose: (id?: Id) => void
}

/** The programmes of a type, side by side. One of them narrows the map down to its points. */
export function Programmes({type, chosen, first, onChoose}: Props) {
  const {strip} = useStyles()
  const translate = useTranslate()
  const list = usePagedList(
    page => withQuery(api.getTakeBackList, {take_back_type: type, page, firstItem: first ?? ''}),
    {
      version: '3.0',
    },
  )
  const {items, isLoading, isLoadingMore, hasFailed} = list
  const isDimmed = chosen !== undefined
  return (
    <View style={strip}>
      <Text type="name" style={styles.title}>
        {translate('Choose the program from the list')}
      </Text>
      <FlatList
        horizontal
        data={items}
        extraData={chosen}
        keyExtractor={({id}) => String(id)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        onEndReached={list.loadMore}
        ListHeaderComponent={<ProgrammeLogo name={translate('All')} isChosen={!isDimmed} onPress={() => onChoose()} />}
        ListFooterComponent={
          hasFailed ? (
            <Button title="Try again" kind="quiet" onPress={list.retry} />
          ) : isLoading || isLoadingMore ? (
            <Spinner />
          ) : undefined
        }
        renderItem={({item: {id, name, logo}}) => (
          <ProgrammeLogo
            name={name}
            logo={logo}
            isChosen={String(id) === String(chosen)}
            isDimmed={isDimmed}
            onPress={() => onChoose(id)}
          />
        )}
      />
    </View>
  )
}
