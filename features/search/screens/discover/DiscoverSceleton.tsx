import {StyleSheet, View} from 'react-native'

import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {avatarSize, radius, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  page: {gap: space.page, paddingVertical: space.m},
  row: {flexDirection: 'row', justifyContent: 'space-between'},
  card: {gap: space.m},
  owner: {flexDirection: 'row', alignItems: 'center', gap: 10},
  middle: {alignSelf: 'center'},
  dots: {flexDirection: 'row', alignSelf: 'center', gap: 10},
})

function Row() {
  const {width} = useAppSize()
  return (
    <View style={styles.row}>
      {[0, 1].map(at => (
        <View key={at} style={styles.card}>
          <View style={styles.owner}>
            <Shimmer width={avatarSize.chat} height={avatarSize.chat} radius={avatarSize.chat / 2} />
            <Shimmer width={100} height={15} radius={radius.sheet} />
          </View>
          <Shimmer width={(width - 50) / 2} height={(width + 10) / 2} radius={radius.picture} />
          <Shimmer width={50} height={15} radius={radius.sheet} />
        </View>
      ))}
    </View>
  )
}

const button = <Shimmer width="50%" height={37} radius={radius.pill} style={styles.middle} />

/** The discover page while it loads, or two things of one of its lists. */
export function DiscoverSceleton({oneRow}: {oneRow?: boolean}) {
  const translate = useTranslate()
  return (
    <View style={styles.page} role="progressbar" aria-label={translate('Loading')}>
      {!oneRow && (
        <>
          <Shimmer height={40} radius={radius.pill} />
          {button}
          <View style={styles.row}>
            {[0, 1, 2, 3, 4].map(at => (
              <Shimmer key={at} width={63} height={63} radius={radius.pill} />
            ))}
          </View>
          <View style={styles.dots}>
            <Shimmer width={6} height={6} />
            <Shimmer width={6} height={6} />
          </View>
        </>
      )}
      <Row />
      {!oneRow && (
        <>
          <Row />
          {button}
          <Row />
          <Row />
          {button}
        </>
      )}
    </View>
  )
}
