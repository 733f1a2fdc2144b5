import {ScrollView, View} from 'react-native'

import type {InterestPreferences} from '@/api/records/interests'
import {MenuRow} from '@/ui/forms/MenuRow'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {radius, space, themed} from '@/ui/theme/themed'
import {labelOf, sizeTexts} from './labels'

type Props = {preferences: InterestPreferences; openBrands: () => void}

const useStyles = themed(theme => ({
  page: {gap: space.m, padding: space.page},
  title: {textAlign: 'center'},
  about: {textAlign: 'center', marginBottom: space.l},
  card: {
    overflow: 'hidden',
    paddingHorizontal: space.l,
    borderRadius: radius.card,
    backgroundColor: theme.themeGrayBackgroundColor,
  },
}))

const inForm = {isEdit: true, redirectToPersonalisationAfterSafe: true}

/** The interests at a glance; each row leads to where it changes. */
export function InterestFilters({preferences: {gender = [], sizes = [], brands = []}, openBrands}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const navigate = useNavigate()
  const brandsText = `${brands.length} ${translate(brands.length === 1 ? 'Brand Selected' : 'Brands Selected')}`
  const row = (title: string, texts: string[], onPress: () => void) => (
    <View style={styles.card}>
      <MenuRow title={title} about={texts.join('  ')} onPress={onPress} />
    </View>
  )
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <Text type="heading" style={styles.title}>
        {translate('Personalise Your Vesk Experience')}
      </Text>
      <Text type="body" tone="secondary" style={styles.about}>
        {translate('Tell us more about yourself')}
      </Text>
      {row('Gender', gender.map(labelOf), () => navigate('ProfilesNewScreen', inForm))}
      {row('Sizes', sizeTexts(sizes), () => navigate('ProfilesNewScreen', {...inForm, isSizesInitActive: true}))}
      {row('Favourite Brands', brands.length ? [brandsText] : [], openBrands)}
    </ScrollView>
  )
}
