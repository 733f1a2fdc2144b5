import {View} from 'react-native'

import {Items} from '@/features/items/grid/Items'
import {usePictureSearch} from '@/features/items/usePictureSearch'
import type {Picture} from '@/platform/pictures'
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
  const {info, ...found} = usePictureSearch({form: {img: picture}, version: '7.5'})
  const about = [info?.description, info?.brand?.join(', ')].filter(Boolean)
  return (
    <Items
      list={found}
      view="BROWSE"
      oldPlace="Browse"
      listId={tops}
      onScroll={scrollHandler}
      ListHeaderComponent={
        <View style={{paddingTop: roomAbove, paddingHorizontal: space.page, gap: space.s}}>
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
