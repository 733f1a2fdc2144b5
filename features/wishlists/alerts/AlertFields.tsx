import type {ReactNode} from 'react'
import {ScrollView, View} from 'react-native'

import type {Amount} from '@/api/records/common'
import {priceText} from '@/lib/price'
import {Chip} from '@/ui/forms/Chip'
import {Radio} from '@/ui/forms/Radio'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {size, space, themed} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {Touchable} from '@/ui/Touchable'
import {percents, type AlertChange, type AlertChoice} from './alertChoice'

type Props = {
  choice: AlertChoice
  onChange: (change: AlertChange) => void
  /** The typed price is no fall. */
  isTooHigh: boolean
  /** Shown below the field. */
  price?: Amount | null
  currency?: string
  /** Offers to hear of nothing, too. */
  hasNone?: boolean
}

const useStyles = themed(theme => ({
  section: {gap: space.m, paddingVertical: space.m, borderTopWidth: 1, borderTopColor: theme.borderBottomColor},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: size.touch},
  title: {textTransform: 'uppercase'},
  field: {marginBottom: 0},
  row: {marginHorizontal: -space.page},
  chips: {gap: space.s, paddingVertical: space.s, paddingHorizontal: space.page},
}))

const titles = {price: 'Set Target Price', percentage: 'Percentage Drop', none: 'No Price Alert'}
const abouts = {
  price: 'You’ll be notified if the price drops to the value you choose or below',
  percentage: 'Notify me when the price drops by:',
  none: 'You will not be notified if there is a price change',
}

/** The ways to ask for a price alert. */
export function AlertFields({choice, onChange, isTooHigh, price, currency, hasNone}: Props) {
  const styles = useStyles()
  const theme = useTheme()
  const translate = useTranslate()
  const section = (mode: AlertChoice['mode'], content?: ReactNode) => (
    <View style={styles.section}>
      <Touchable
        style={styles.head}
        role="radio"
        aria-checked={choice.mode === mode}
        aria-label={translate(titles[mode])}
        onPress={() => onChange(mode === 'price' ? {mode, percent: undefined} : {mode})}
      >
        <Text type="name" style={styles.title}>
          {translate(titles[mode])}
        </Text>
        <Radio isChosen={choice.mode === mode} />
      </Touchable>
      <Text type="note" tone="secondary">
        {translate(abouts[mode])}
      </Text>
      {content}
    </View>
  )
  return (
    <View role="radiogroup" aria-label={translate('Price Alert')}>
      {section(
        'price',
        <>
          <TextCustomInput
            name="price"
            aria-label={translate('Target price')}
            placeholder={`£${choice.stored ?? ''}`}
            ignorePlaceholderAsLabel
            errorCode="price"
            isNumeric
            inputMode="decimal"
            value={choice.text ?? ''}
            customStyles={isTooHigh && {borderColor: theme.danger}}
            customViewStyles={styles.field}
            onFocusAction={() => onChange({mode: 'price'})}
            onChangeText={text => onChange({mode: 'price', text})}
          />
          {!!price && (
            <Text type="note" tone="secondary">
              {translate('Current item price is: ')}
              <Text type="note" font="ClashDisplayVariableSemibold">
                {priceText(price, currency)}
              </Text>
            </Text>
          )}
        </>,
      )}
      {section(
        'percentage',
        <ScrollView
          horizontal
          style={styles.row}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
        >
          {percents.map(({value, displayName}) => (
            <Chip
              key={value}
              name={displayName}
              isRadio
              isChosen={choice.percent === value}
              onPress={() => onChange({mode: 'percentage', percent: value})}
            />
          ))}
        </ScrollView>,
      )}
      {hasNone && section('none')}
    </View>
  )
}
