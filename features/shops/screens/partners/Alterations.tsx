import {FlatList, StyleSheet, View} from 'react-native'

import type {AlterationTile, AlterationsPage} from '@/api/records/shops'
import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {VeskButton} from '@/ui/forms/VeskButton'
import {Screen} from '@/ui/frame/Screen'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {Loaded} from '@/ui/lists/Loaded'
import {Text} from '@/ui/Text'
import {shadow, space, themed} from '@/ui/theme/themed'
import {usePartnerPage} from './usePartnerPage'

const useStyles = themed(theme => ({
  grid: {paddingHorizontal: space.page, paddingBottom: space.xl, gap: space.page},
  row: {gap: space.page},
  head: {alignItems: 'center', gap: space.m, paddingVertical: space.page},
  title: {fontSize: 24, lineHeight: 30, textTransform: 'uppercase'},
  words: {maxWidth: 320, textAlign: 'center'},
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: space.m,
    padding: space.l,
    borderRadius: 7,
    backgroundColor: theme.homeGrayBackground,
    boxShadow: shadow.card,
  },
  drawing: {width: '100%', height: 50},
  what: {minHeight: 44, textAlign: 'center'},
}))
const button = StyleSheet.create({
  box: {alignSelf: 'stretch', borderRadius: 3},
  content: {minHeight: 30, paddingHorizontal: space.s},
})

/** What a tailor can do, each with the way to them. */
export function Alterations() {
  const page = useRecord(api.getAlterations, {version: '8.1'})
  return (
    <Screen menu>
      <Loaded record={page}>{shown => <Tiles page={shown} />}</Loaded>
    </Screen>
  )
}

function Tiles({page: {meta_data, items = []}}: {page: AlterationsPage}) {
  const styles = useStyles()
  const translate = useTranslate()
  // The last one of an odd number stays as wide as the others.
  const tiles: (AlterationTile | undefined)[] = items.length % 2 ? [...items, undefined] : items
  return (
    <FlatList
      data={tiles}
      numColumns={2}
      keyExtractor={(tile, at) => String(tile?.id ?? `gap ${at}`)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.grid}
      columnWrapperStyle={styles.row}
      ListHeaderComponent={
        <View style={styles.head}>
          <Text type="heading" style={styles.title}>
            {translate(meta_data?.title)}
          </Text>
          <Text type="note" tone="secondary" style={styles.words}>
            {translate(meta_data?.description)}
          </Text>
        </View>
      }
      renderItem={({item}) => (item ? <Tile tile={item} /> : <View style={{flex: 1}} />)}
    />
  )
}

function Tile({tile: {img, description, link}}: {tile: AlterationTile}) {
  const styles = useStyles()
  const translate = useTranslate()
  const {open} = usePartnerPage('ALTERATIONS')
  return (
    <View style={styles.tile}>
      <Image source={img} style={styles.drawing} contentFit="contain" alt="" />
      <Text type="note" font="ClashDisplayVariableMedium" style={styles.what}>
        {translate(description)}
      </Text>
      <VeskButton
        title={link.title}
        customStyles={button.box}
        customContainerStyle={{alignSelf: 'stretch'}}
        customContentStyle={button.content}
        size="large"
        onPress={() => open(link.path)}
      />
    </View>
  )
}
