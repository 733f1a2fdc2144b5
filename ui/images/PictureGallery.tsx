import {useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'

import {Image} from '@/ui/images/Image'
import {SafeAreaView} from '../frame/SafeAreaView'
import {useAppSize} from '../frame/useAppSize'
import {IconButton} from '../forms/IconButton'
import {useTranslate} from '../i18n/useTranslate'
import {CloseIcon} from '../icons/CloseIcon'
import {Carousel} from '../lists/Carousel'
import {Overlay} from '../overlay/Overlay'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {Video} from '../video/Video'

/** A clip has its first picture under `url`. */
type Slide = {url?: string; video?: string | null}

export type PictureGalleryProps = {
  /** Addresses, or pictures among which there may be clips. */
  pictures: readonly (string | Slide)[]
  firstIndex?: number
  /** What a tap on a picture opens. */
  onPress?: (index: number) => void
  onClose: () => void
}

const styles = StyleSheet.create({
  screen: {...StyleSheet.absoluteFill, alignItems: 'center', backgroundColor: colors.black},
  content: {flex: 1, width: '100%', alignItems: 'center'},
  header: {width: '100%', height: 52, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10},
  count: {fontSize: 18, lineHeight: 24},
  slide: {flex: 1, width: '100%'},
})

/** Pictures as large as the screen, above everything else. */
export function PictureGallery({pictures, firstIndex = 0, onPress, onClose}: PictureGalleryProps) {
  const translate = useTranslate()
  const {width, height} = useAppSize()
  const [shown, setShown] = useState(firstIndex)
  const slides = pictures.map(one => (typeof one === 'string' ? {url: one} : one) as Slide)
  return (
    <Overlay isModal onDismiss={onClose}>
      <View style={styles.screen}>
        <SafeAreaView style={styles.content}>
          <View style={styles.header}>
            <IconButton label="Close" onPress={onClose}>
              <CloseIcon size={20} color={colors.white} />
            </IconButton>
            <Text type="body" tone="white" style={styles.count}>{`${shown + 1}/${slides.length}`}</Text>
          </View>
          <Carousel
            data={slides}
            index={firstIndex}
            width={width}
            onSnapToItem={setShown}
            style={{flex: 1}}
            renderItem={({url, video}, at) => (
              <View style={{height: height - 52}}>
                <Pressable
                  style={styles.slide}
                  disabled={!onPress}
                  accessible={!!onPress}
                  tabIndex={onPress ? 0 : -1}
                  role={onPress && 'button'}
                  aria-label={onPress && `${translate('Picture')} ${at + 1}`}
                  onPress={() => onPress?.(at)}
                >
                  <Image style={{flex: 1}} source={url} contentFit="contain" alt="" />
                </Pressable>
                {video && at === shown && <Video uri={video} isClip />}
              </View>
            )}
          />
        </SafeAreaView>
      </View>
    </Overlay>
  )
}
