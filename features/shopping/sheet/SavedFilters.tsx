import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import type {SavedFilter} from '@/api/records/shopping'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {IconButton} from '@/ui/forms/IconButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {BellIcon} from '@/ui/icons/BellIcon'
import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {EditIcon} from '@/ui/icons/EditIcon'
import {PagedList} from '@/ui/lists/PagedList'
import {SwipeRow} from '@/ui/lists/SwipeRow'
import {usePagedList} from '@/ui/lists/usePagedList'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space, themed} from '@/ui/theme/themed'
import {keptFilters, places} from '../filters/shoppingFilters'
import type {Filters} from '../filters/useFilters'
import {EditName} from './EditName'
import {savedSummary} from './savedSummary'

type RowProps = {saved: SavedFilter; onRename: () => void; onDelete: () => void; onApply: () => void}

const useStyles = themed(theme => ({
  row: {gap: space.s, paddingHorizontal: space.page, paddingVertical: space.m},
  line: {flexDirection: 'row', alignItems: 'center'},
  texts: {flex: 1, gap: space.s},
  end: {marginRight: -10},
  news: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    borderRadius: radius.field,
    backgroundColor: theme.themeGrayBackgroundColor,
  },
}))
const page = StyleSheet.create({list: {paddingTop: space.m, paddingBottom: space.xl}})

function SavedRow({saved: {name, filters, new_items: news}, onRename, onDelete, onApply}: RowProps) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <SwipeRow action="Delete" of={name} onPress={onDelete}>
      <View style={styles.row}>
        <View style={styles.line}>
          <Text type="name">{name}</Text>
          <IconButton label="Rename" of={name} onPress={onRename}>
            <EditIcon size={18} color={colors.accent} />
          </IconButton>
        </View>
        <View style={styles.line}>
          <View style={styles.texts}>
            {savedSummary(filters).map(line => (
              <Text key={line} type="note" tone="secondary">
                {line}
              </Text>
            ))}
          </View>
          <IconButton label="Apply" of={name} style={styles.end} onPress={onApply}>
            <ChevronRightIcon />
          </IconButton>
        </View>
        <View style={styles.news}>
          <BellIcon size={18} color={colors.accent} />
          <Text type="note">{translate(`${news || 'No'} new items`)}</Text>
        </View>
      </View>
    </SwipeRow>
  )
}

/** The searches that the member has kept for this feed. */
export function SavedFilters({filters: {place, apply, setTable}}: {filters: Filters}) {
  const {send} = useServer()
  const list = usePagedList(() => api.getSavedFilters(places[place]))
  const [renamed, setRenamed] = useState<SavedFilter>()

  const remove = async ({id}: SavedFilter) => {
    const success = 'Filter have been deleted successfully'
    const {ok} = await send('DELETE', api.editFilter(id), {success})
    if (ok) list.refresh()
  }
  const rename = async (name: string) => {
    if (!renamed) return false
    const body = {name, place_id: places[place], filters: renamed.filters}
    const success = 'Filter Name have been saved successfully'
    const {ok} = await send('PUT', api.editFilter(renamed.id), {body, success})
    if (ok) list.refresh()
    return ok
  }

  return (
    <>
      <PagedList
        list={list}
        renderItem={({item}) => (
          <SavedRow
            key={item.id}
            saved={item}
            onRename={() => setRenamed(item)}
            onDelete={() => void remove(item)}
            onApply={() => {
              setTable(undefined)
              apply(() => keptFilters(place, item))
            }}
          />
        )}
        empty="No saved filters yet"
        contentContainerStyle={page.list}
      />
      <EditName isOpen={!!renamed} onClose={() => setRenamed(undefined)} onSave={rename} />
    </>
  )
}
