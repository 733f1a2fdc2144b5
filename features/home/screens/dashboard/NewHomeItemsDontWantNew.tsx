import {StyleSheet, View} from 'react-native'

import type {ItemAction} from '@/api/records/startup'
import {useOpenOutsidePage} from '@/features/blocks/useBlockLink'
import {CareOptions} from '@/features/items/menu/CareOptions'
import {useLog} from '@/lib/useLog'
import {useOpenLink} from '@/ui/navigate'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({rows: {paddingHorizontal: space.page, paddingBottom: space.xl}})

/** What can become of clothes that nobody wants any more. */
export function NewHomeItemsDontWantNew({items}: {items: ItemAction[]}) {
  const openScreen = useOpenLink()
  const openOutside = useOpenOutsidePage()
  const log = useLog()

  const choose = ({key, title, link_type: type, link}: ItemAction) => {
    const isOutside = type === 'EXTERNAL'
    if (isOutside && link?.path) openOutside(link.path)
    else if (link?.screen) openScreen(link.screen, link.params)

    if (isOutside || key)
      log(isOutside ? 'open_browser' : `open_${key.toLowerCase()}`, {
        ...(isOutside && {url: link?.path}),
        category: 'Items I dont want',
        tap_element: title,
        tap_element_id: key,
        place: 'Home',
        component: 'NewHomeItemsDontWantNew',
      })
    // The menu of an item has the same rows, and both are counted together.
    log('element_click', {place: 'Modal Change Product Status', value: title})
  }
  return (
    <View style={styles.rows}>
      <CareOptions
        items={items}
        checked={[]}
        onChoose={choose}
        onChooseChild={({screen, params}) => screen && openScreen(screen, params)}
      />
    </View>
  )
}
