import {ScrollView, StyleSheet, View} from 'react-native'

import type {TakeBackType} from '@/api/records/takeback'
import {useTaps} from '@/api/useTaps'
import {useAppSelector} from '@/store'
import {MenuRow} from '@/ui/forms/MenuRow'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {Image} from '@/ui/images/Image'
import {LoadFailure} from '@/ui/lists/LoadFailure'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {ItemsRestriction} from './ItemsRestriction'
import {TakeBackBanners} from './TakeBackBanners'

const gap = space.gap
const styles = StyleSheet.create({
  page: {gap: space.xl, paddingTop: space.m, paddingBottom: space.xl},
  section: {gap: space.l, paddingHorizontal: space.page},
  texts: {gap: space.s},
  types: {flexDirection: 'row', flexWrap: 'wrap', gap},
  type: {gap: space.s},
  picture: {width: '100%', aspectRatio: 1, borderRadius: radius.card},
  centred: {textAlign: 'center', textTransform: 'capitalize'},
  or: {textAlign: 'center', textTransform: 'uppercase'},
})

type Props = {
  types: readonly TakeBackType[]
  onRetry: () => void
  onType: (name: string) => void
  onMap: () => void
}

/** The hub's first page: who takes clothes back, and what one has given back so far. */
export function HubList({types, onRetry, onType, onMap}: Props) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const tap = useTaps('Take Back')
  const {width} = useAppSize()
  const {accepted_items, non_accepted_items} = useAppSelector(state => state.takebackBanners)
  const hasFailed = useAppSelector(state => !!state.takebackTypes.error)
  const side = Math.floor((width - 2 * space.page - 2 * gap) / 3)

  const heading = (title: string, text: string) => (
    <View style={styles.texts}>
      <Text type="heading">{translate(title)}</Text>
      <Text type="body" tone="secondary">
        {translate(text)}
      </Text>
    </View>
  )
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TakeBackBanners />
      <View style={styles.section}>
        {heading('Choose a Drop Off', 'Pick where you want to drop off your clothes')}
        {!types.length && hasFailed && <LoadFailure isPart onRetry={onRetry} />}
        <View style={styles.types}>
          {types.map(({name, title, img}) => (
            <Touchable
              key={name}
              style={[styles.type, {width: side}]}
              onPress={() => {
                tap(name, {tap_element_id: 'take_back_type'})
                onType(name)
              }}
            >
              <Image source={img} contentFit="cover" contentPosition="right" style={styles.picture} alt="" />
              <Text type="name" style={styles.centred} numberOfLines={1}>
                {title}
              </Text>
            </Touchable>
          ))}
        </View>
        <Text type="name" tone="secondary" style={styles.or}>
          {translate('Or')}
        </Text>
        <VeskButton
          title="Find Drop Off Near Me on the Map"
          fill
          size="XLarge"
          rightElement={() => <ChevronRightIcon size={18} color={colors.white} />}
          onPress={() => {
            tap('Find Drop Off Near Me on the Map', {tap_element_id: 'take_back_drop_off_map'})
            onMap()
          }}
        />
      </View>
      <View style={styles.section}>
        {heading('My Take Backs', 'Track the activity on current and past take backs')}
        <View>
          <MenuRow
            title="Active Drop Off"
            onPress={() => {
              tap('Active Drop Off', {tap_element_id: 'take_back_active_drop_off'})
              navigate('TakeBackFilterListScreen')
            }}
          />
          <MenuRow
            title="Past Drop Off"
            onPress={() => {
              tap('Past Drop Off', {tap_element_id: 'take_back_past_drop_off'})
              navigate('TakeBackFilterListScreen', {isPastSelected: true})
            }}
          />
        </View>
      </View>
      <ItemsRestriction acceptedItems={accepted_items} nonAcceptedItems={non_accepted_items} />
    </ScrollView>
  )
}
