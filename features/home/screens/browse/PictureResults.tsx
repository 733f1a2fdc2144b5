import {useEffect, useEffectEvent, useState} from 'react'
import {View} from 'react-native'

import type {PictureSearchAnswer} from '@/api/records/home'
import {useServer} from '@/api/useServer'
import {Items} from '@/features/items/grid/Items'
import type {Picture} from '@/platform/pictures'
import {wholeList} from '@/ui/lists/shownList'
import type {ScrollMenus} from '@/ui/screen'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

type Props = Pick<ScrollMenus, 'scrollHandler'> & {
  picture: Picture
  /** Changes when its top is asked for. */
  tops: number
  roomAbove: number
}

/** What looks like a picture. */
export function PictureResults({picture, tops, roomAbove, scrollHandler}: Props) {
  const {api, send} = useServer()
  const [found, setFound] = useState<PictureSearchAnswer>()
  const [hasFailed, setHasFailed] = useState(false)

  const search = () =>
    send('POST', api.searchByImage, {form: {img: picture}, version: '7.5', silent: true}).then(answer => {
      if (answer.ok) setFound(answer.data)
      else setHasFailed(true)
    })
  const start = useEffectEvent(() => void search())
  useEffect(() => start(), [])
  const retry = () => {
    setHasFailed(false)
    void search()
  }

  const {items = [], info} = found ?? {}
  const about = [info?.description, info?.brand?.join(', ')].filter(Boolean)
  return (
    <Items
      list={{...wholeList(items), isLoading: !found && !hasFailed, hasFailed, retry, refresh: retry}}
      view="BROWSE"
      oldPlace="Browse"
      listId={tops}
      onScroll={scrollHandler}
      itemsUpdateHandler={(id, changes) =>
        setFound(now => ({...now, items: now?.items?.map(item => (item.id === id ? {...item, ...changes} : item))}))
      }
      ListHeaderComponent={
        <View style={{paddingTop: roomAbove, paddingHorizontal: space.gap / 2, gap: space.s}}>
          {about.map(text => (
            <Text key={text} type="body" tone="secondary">
              {text}
            </Text>
          ))}
        </View>
      }
    />
  )
}
