import {useState} from 'react'
import {ScrollView, View} from 'react-native'

import type {Reel} from '@/api/records/home'
import {useLog} from '@/lib/useLog'
import {Button} from '@/ui/forms/Button'
import {Screen} from '@/ui/frame/Screen'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Carousel} from '@/ui/lists/Carousel'
import {Overlay} from '@/ui/overlay/Overlay'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'

export type ReelsProps = {
  reels: Reel[]
  /** Where the strip stands, for analytics. */
  eventPlace: string
}

const useStyles = themed(theme => ({
  strip: {flexGrow: 0},
  row: {gap: space.l, paddingHorizontal: space.page, paddingVertical: space.m},
  reel: {width: 64, alignItems: 'center', gap: space.s},
  ring: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    borderWidth: 2,
    borderColor: colors.accent,
    backgroundColor: theme.themeGrayBackgroundColor,
    overflow: 'hidden',
  },
  icon: {width: 36, height: 36},
  story: {flex: 1, justifyContent: 'center'},
  close: {alignSelf: 'flex-end', marginRight: space.page},
}))

/** Stories as round pictures in a row; a tap shows what one tells. */
export function Reels({reels, eventPlace}: ReelsProps) {
  const styles = useStyles()
  const translate = useTranslate()
  const log = useLog()
  const {height} = useAppSize()
  const [open, setOpen] = useState<Reel>()
  if (!reels.length) return null

  const show = (reel: Reel) => {
    log('element_click', {place: eventPlace, value: reel.name})
    setOpen(reel)
  }
  const close = () => setOpen(undefined)
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.row}
      >
        {reels.map(reel => (
          <Touchable key={reel.id} style={styles.reel} aria-label={reel.name} onPress={() => show(reel)}>
            <View style={styles.ring}>
              <Image source={reel.icon} style={styles.icon} contentFit="contain" alt="" />
            </View>
            <Text type="tag" numberOfLines={1}>
              {translate(reel.name)}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      {open && (
        <Overlay isModal onDismiss={close}>
          <Screen>
            <Button kind="quiet" title="Close" style={styles.close} onPress={close} />
            <View style={styles.story}>
              <Carousel
                data={open.files ?? open.images ?? []}
                dots="below"
                renderItem={({url}) => (
                  <Image source={url} style={{height: height * 0.75}} contentFit="contain" alt={open.name ?? ''} />
                )}
              />
            </View>
          </Screen>
        </Overlay>
      )}
    </>
  )
}
