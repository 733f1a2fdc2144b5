import {Platform, ScrollView, View} from 'react-native'

import type {ContentBlock} from '@/api/records/blocks'
import type {HomeOption} from '@/api/records/home'
import {useAppSelector} from '@/store'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {imageConstants} from '@/ui/images/imageConstants'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, shadow, size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'
import {useDashboard} from '../DashboardContext'

const height = Platform.select({ios: 30, default: 34})

const useStyles = themed(({isDark}) => ({
  options: {marginHorizontal: space.page, marginBottom: space.l, justifyContent: 'center'},
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height,
    borderRadius: radius.pill,
    backgroundColor: isDark ? '#282828' : colors.white,
    boxShadow: shadow.card,
  },
  row: {gap: 10},
  // Higher than what is seen, so that a finger finds it.
  option: {height: size.touch, justifyContent: 'center'},
  pill: {height, alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill},
  label: {textTransform: 'capitalize', color: isDark ? '#A0A0A6' : '#6A6A6A'},
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    padding: space.m,
    marginBottom: space.l,
    backgroundColor: '#403C3F',
  },
  flag: {width: 15, height: 8},
}))

/** Narrows the page to one group of blocks. */
export function NewHomeOptionsCarousel({block}: {block: ContentBlock<HomeOption>}) {
  const styles = useStyles()
  const translate = useTranslate()
  const {chosen, choose} = useDashboard()
  const region = useAppSelector(({profileInfo}) => profileInfo.profile?.region?.id)
  const width = (useAppSize().width - 60) / 3
  return (
    <>
      <View style={styles.options}>
        <View style={styles.bar} />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {block.items?.map((option, at) => (
            <Touchable
              key={option.id}
              style={[styles.option, {width}]}
              isOn={at === chosen}
              onPress={() => choose(at, option)}
            >
              <View style={[styles.pill, at === chosen && {backgroundColor: option.color}]}>
                <Text type="chip" style={[styles.label, at === chosen && {color: colors.white}]} numberOfLines={1}>
                  {option.title}
                </Text>
              </View>
            </Touchable>
          ))}
        </ScrollView>
      </View>
      {region === 2 && (
        <View style={styles.band}>
          <Text type="note" tone="white">
            {translate('You are on the UK version. VESK coming to US 2024')}
          </Text>
          <Image source={imageConstants.usaFlagHome} style={styles.flag} alt="" />
        </View>
      )}
    </>
  )
}
