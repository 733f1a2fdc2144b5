import {useState} from 'react'
import {ScrollView} from 'react-native'

import {Screen} from '@/ui/frame/Screen'
import type {ScreenProps} from '@/ui/screen'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'

/** The name of a listed item, and nothing more. */
export function ItemDetails({route}: ScreenProps<'ItemDetailsScreen'>) {
  const [item] = useState(route.params?.item)
  return (
    <Screen menu>
      <ScrollView style={{backgroundColor: colors.white}} contentContainerStyle={{padding: space.l}}>
        <Text type="title" tone="ink">
          {item?.name}
        </Text>
      </ScrollView>
    </Screen>
  )
}
