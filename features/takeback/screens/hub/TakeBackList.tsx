import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import type {TakeBack} from '@/api/records/takeback'
import {withQuery} from '@/api/route'
import {api} from '@/api/table'
import {SearchField} from '@/ui/forms/text/SearchField'
import {MiniHeader} from '@/ui/frame/MiniHeader'
import {SafeAreaView} from '@/ui/frame/SafeAreaView'
import {DetailsHeader} from '@/ui/header/DetailsHeader'
import {PagedList} from '@/ui/lists/PagedList'
import {Shimmer} from '@/ui/lists/Shimmer'
import {usePagedList} from '@/ui/lists/usePagedList'
import {Overlay} from '@/ui/overlay/Overlay'
import {Card} from '@/ui/Card'
import {Logo} from '@/ui/images/Logo'
import {Text} from '@/ui/Text'
import {radius, space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  page: {backgroundColor: theme.themeMainBackgroundColor},
}))
const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: space.l, minHeight: 90, borderRadius: radius.sheet},
  search: {paddingHorizontal: space.page, paddingBottom: space.l},
  rows: {paddingHorizontal: space.page, paddingBottom: space.xl},
  texts: {flex: 1, gap: space.s},
  skeleton: {gap: 15},
})

/** Rows that are on their way. */
const TakeBackListItemSkeleton = ({numRows = 1}: {numRows?: number}) => (
  <View style={styles.skeleton}>
    {Array.from({length: numRows}, (_, at) => (
      <Shimmer key={at} height={90} radius={radius.sheet} />
    ))}
  </View>
)

type Props = {
  /** The name of the type whose programmes are listed. */
  type: string
  handleSubmit: (programme: TakeBack) => void
  handleGoBack: () => void
}

/** A programme is chosen here, above the screen that asks for it. */
export function TakeBackList({type, handleSubmit, handleGoBack}: Props) {
  const {page} = useStyles()
  const [typed, setTyped] = useState('')
  const phrase = typed.length < 3 ? null : typed
  const list = usePagedList(at => withQuery(api.getTakeBackList, {take_back_type: type, phrase, page: at}), {
    version: '3.0',
  })
  return (
    <Overlay isModal onDismiss={handleGoBack}>
      <SafeAreaView style={page}>
        <DetailsHeader onClick={handleGoBack} onCloseHandler={handleGoBack} hideBottomSection />
        <MiniHeader hideBack title="Choose Drop Off" />
        <View style={styles.search}>
          <SearchField
            placeholder="Search"
            value={typed}
            onChangeText={setTyped}
            handleClearInput={() => setTyped('')}
          />
        </View>
        <PagedList
          list={list}
          gap={15}
          skeleton={<TakeBackListItemSkeleton numRows={5} />}
          nextSkeleton={<TakeBackListItemSkeleton numRows={5} />}
          empty="No results found"
          contentContainerStyle={styles.rows}
          renderItem={({item}) => (
            <Card style={styles.card} onPress={() => handleSubmit(item)}>
              <Logo url={item.logo} side={58} />
              <View style={styles.texts}>
                <Text type="name">{item.name}</Text>
                <Text type="note" tone="secondary" numberOfLines={2}>
                  {item.description}
                </Text>
              </View>
            </Card>
          )}
        />
      </SafeAreaView>
    </Overlay>
  )
}
