import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {FitWidthImage} from '@/ui/images/FitWidthImage'
import {imageConstants} from '@/ui/images/imageConstants'
import {PictureGallery} from '@/ui/images/PictureGallery'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  photos: {flexDirection: 'row', flexWrap: 'wrap', gap: 2, marginBottom: 2},
  photo: {overflow: 'hidden', borderRadius: 5},
  single: {borderRadius: 15},
})

/** The photos of a message. A tap shows one as large as the screen. */
export function MessagePhotos({files}: {files: readonly string[]}) {
  const translate = useTranslate()
  const {width} = useAppSize()
  const [opened, setOpened] = useState<number>()
  const isSingle = files.length === 1
  return (
    <View style={[styles.photos, {width: width / 2}]}>
      {files.map((url, at) => (
        <Touchable
          key={at}
          style={[styles.photo, {width: isSingle ? width / 2 : width / 4 - 2}, isSingle && styles.single]}
          aria-label={`${translate('Photo')} ${at + 1}`}
          onPress={() => setOpened(at)}
        >
          <FitWidthImage source={url || imageConstants.noPicture} ratio={1} />
        </Touchable>
      ))}
      {opened !== undefined && (
        <PictureGallery pictures={files} firstIndex={opened} onClose={() => setOpened(undefined)} />
      )}
    </View>
  )
}
