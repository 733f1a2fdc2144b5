import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {RadioRow} from '@/ui/forms/RadioRow'
import {VeskButton} from '@/ui/forms/VeskButton'
import {Screen} from '@/ui/frame/Screen'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {PagedList} from '@/ui/lists/PagedList'
import {useLeaveForm} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {space} from '@/ui/theme/themed'
import {useSizes} from '../../useSizes'

const styles = StyleSheet.create({
  sizes: {flex: 1},
  rows: {paddingHorizontal: space.page, paddingBottom: space.xl},
  save: {paddingTop: space.m, paddingBottom: space.l},
})

/** One size of the active profile, chosen from those for its gender. */
export function EditSizes({route: {params}, navigation}: ScreenProps<'EditSizesScreen'>) {
  const {type, genderId, selectedId, header} = params
  const translate = useTranslate()
  const {send, isBusy} = useServer()
  const {footwear, clothes, ...list} = useSizes(genderId ?? null)
  const leaveForm = useLeaveForm()
  const [chosen, setChosen] = useState(selectedId)

  const save = async () => {
    const sizes = [chosen ?? null]
    const body = type === 'clothes' ? {sizes_clothing: sizes} : {sizes_footwear: sizes}
    const answer = await send('POST', api.preferences, {body})
    if (answer.ok) leaveForm(navigation.goBack)
  }
  return (
    <Screen title={header || (type === 'clothes' ? 'Clothes Sizes' : 'Footwear Sizes')}>
      <View style={styles.sizes} role="radiogroup" aria-label={translate(header)}>
        <PagedList
          list={{...list, items: type === 'clothes' ? clothes : footwear}}
          renderItem={({item: {id, value}}) => (
            <RadioRow name={value} isChosen={String(id) === String(chosen)} onPress={() => setChosen(id)} />
          )}
          extraData={chosen}
          empty="No sizes yet"
          contentContainerStyle={styles.rows}
        />
      </View>
      <View style={styles.save}>
        <VeskButton title="Save" isLoading={isBusy} onPress={() => void save()} />
      </View>
    </Screen>
  )
}
