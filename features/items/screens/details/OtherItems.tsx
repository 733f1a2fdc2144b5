import {View} from 'react-native'

import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {entriesOf} from '@/features/wardrobe/gridEntry'
import {TileRows} from '@/features/wardrobe/TileRows'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {usePagedList} from '@/ui/lists/usePagedList'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

/** Up to ten more items of the same owner. Without any, or when they don't come, nobody misses them. */
export function OtherItems({username, exceptId}: {username: string; exceptId: Id}) {
  const translate = useTranslate()
  const {items} = usePagedList(() => api.getCustomerWardrobe(1, 10, '', username, undefined, '400x400', exceptId), {
    read: ({items: found}) => ({items: entriesOf(Array.isArray(found) ? found : [])}),
  })
  if (!items.length) return null
  return (
    <View style={{gap: space.m, paddingHorizontal: space.page}}>
      <Text type="heading">{`${translate('More from')} @${username}`}</Text>
      <TileRows entries={items} hideActionModalOnProduct />
    </View>
  )
}
