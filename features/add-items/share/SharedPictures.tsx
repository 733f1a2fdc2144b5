import {ScrollView, StyleSheet, View} from 'react-native'

import {TickRow} from '@/ui/forms/TickRow'
import {Text} from '@/ui/Text'
import {Image} from '@/ui/images/Image'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import type {SharedPicture} from './useAddToVesk'

type Props = {
  pictures: readonly SharedPicture[]
  username?: string
  isSeparate: boolean
  /** Without it there is nothing left to choose. */
  onToggleSeparate?: () => void
}

const styles = StyleSheet.create({
  part: {gap: space.l},
  head: {flexDirection: 'row', justifyContent: 'space-between', gap: space.m, paddingHorizontal: space.page},
  few: {flexDirection: 'row', justifyContent: 'center', gap: space.m},
  strip: {gap: space.m, paddingHorizontal: space.page},
  picture: {width: 150, height: 150, borderRadius: radius.picture, backgroundColor: colors.picture},
  tick: {paddingHorizontal: space.page},
})

/** The pictures that another app has shared, and whether each becomes an item of its own. */
export function SharedPictures({pictures, username, isSeparate, onToggleSeparate}: Props) {
  const thumbnails = pictures.map(({data}, at) => (
    // The same picture may come twice.
    <Image key={`${at} ${data}`} style={styles.picture} source={data} contentFit="cover" alt="" />
  ))
  return (
    <View style={styles.part}>
      <View style={styles.head}>
        <Text type="name">{username && `@${username}`}</Text>
        {!!pictures.length && (
          <Text type="body">{`${pictures.length} ${pictures.length === 1 ? 'Image' : 'Images'} Selected`}</Text>
        )}
      </View>
      {pictures.length > 2 ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {thumbnails}
        </ScrollView>
      ) : (
        <View style={styles.few}>{thumbnails}</View>
      )}
      {pictures.length > 1 && onToggleSeparate && (
        <TickRow
          name="Upload pictures as seperate wardrobe entries"
          isOn={isSeparate}
          style={styles.tick}
          onPress={onToggleSeparate}
        />
      )}
    </View>
  )
}
