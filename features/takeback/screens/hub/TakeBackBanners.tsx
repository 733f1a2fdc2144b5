import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'

import {appPlatform, appVersion} from '@/platform/device'
import {useAppDispatch, useAppSelector} from '@/store'
import {getTakeBackBanners} from '@/store/takebackBanners'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {FitWidthImage} from '@/ui/images/FitWidthImage'
import {Carousel} from '@/ui/lists/Carousel'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {PreTakeBackSceleton} from './PreTakeBackSceleton'

const styles = StyleSheet.create({texts: {gap: space.s, paddingHorizontal: space.page, paddingTop: space.m}})

/** What giving clothes back is about: pictures side by side, and a heading below. */
export function TakeBackBanners() {
  const {items, meta_data, error} = useAppSelector(state => state.takebackBanners)
  const dispatch = useAppDispatch()
  const translate = useTranslate()
  // Guests come here without what the start-up loads.
  useEffect(() => void dispatch(getTakeBackBanners(appPlatform, appVersion)), [dispatch])

  if (!items.length && !meta_data && !error) return <PreTakeBackSceleton />
  return (
    <View>
      <Carousel data={items} dots="below" renderItem={({img}) => <FitWidthImage source={img} ratio={350 / 160} />} />
      <View style={styles.texts}>
        {!!meta_data?.title && <Text type="heading">{translate(meta_data.title)}</Text>}
        {!!meta_data?.description && (
          <Text type="body" tone="secondary">
            {translate(meta_data.description)}
          </Text>
        )}
      </View>
    </View>
  )
}
