import {ScrollView, StyleSheet, View} from 'react-native'

import type {TakeBackType} from '@/api/records/takeback'
import {useRecord} from '@/api/useRecord'
import {api} from '@/api/worker'
import {Button} from '@/ui/forms/Button'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {Image} from '@/ui/images/Image'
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
  /** Records a press. */
  tell: (id: string, value?: string) => void
  onType: (name: string) => void
  onMap: () => void
}

/** The hub's first page: who takes clothes back, and what one has given back so far. */
export function HubList({types, tell, onType, onMap}: Props) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const {width} = useAppSize()
  const {record} = useRecord(api.getTakeBackScreenData, {version: '3.0'})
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
        <View style={styles.types}>
          {types.map(({name, title, img}) => (
            <Touchable
              key={name}
              style={[styles.type, {width: side}]}
              onPress={() => {
                tell('take_back_type', name)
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
          title={translate('Find Drop Off Near Me on the Map')}
          fill
          customLabelStyles={{fontSize: 14}}
          rightElement={() => <ChevronRightIcon size={18} color={colors.white} />}
          onPress={() => {
            tell('take_back_drop_off_map', 'Find Drop Off Near Me on the Map')
            onMap()
          }}
        />
      </View>
      <View style={styles.section}>
        {heading('My Take Backs', 'Track the activity on current and past take backs')}
        <Button
          title="Active Drop Off"
          icon={<ChevronRightIcon size={18} />}
          onPress={() => {
            tell('take_back_active_drop_off', 'Active Drop Off')
            navigate('TakeBackFilterListScreen')
          }}
        />
        <Button
          title="Past Drop Off"
          icon={<ChevronRightIcon size={18} />}
          onPress={() => {
            tell('take_back_past_drop_off', 'Past Drop Off')
            navigate('TakeBackFilterListScreen', {isPastSelected: true})
          }}
        />
      </View>
      <ItemsRestriction acceptedItems={record?.accepted_items} nonAcceptedItems={record?.non_accepted_items} />
    </ScrollView>
  )
}
