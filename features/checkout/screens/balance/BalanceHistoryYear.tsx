import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import type {ScreenProps} from '@/ui/screen'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {BalanceFrame, Card} from './BalanceFrame'
import {ChipRow} from './ChipRow'

const styles = StyleSheet.create({
  page: {gap: space.l, paddingHorizontal: space.page, paddingBottom: space.page},
  row: {flexDirection: 'row', alignItems: 'center', gap: space.m, paddingVertical: space.m},
  texts: {flex: 1, gap: space.s},
})

const months = 'January February March April May June July August September October November December'.split(' ')
const summary = [
  {title: 'Start Balance', date: 'Jun 1, 2023', value: '£42.00'},
  {title: 'End Balance', date: 'Jun 30, 2023', value: '£106.50'},
]
const transactions = [
  {type: 'Sold', title: 'Blue linen dress', date: 'Jun 12, 2023', value: '£30.00'},
  {type: 'Sold', title: 'Grey wool coat', date: 'Jun 21, 2023', value: '£34.50'},
]

type Entry = {type?: string; title: string; date: string; value: string}

const Row = ({type, title, date, value}: Entry) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text type="name">{type ?? title}</Text>
      {!!type && <Text type="body">{title}</Text>}
      <Text type="note" tone="secondary">
        {date}
      </Text>
    </View>
    <Text type="name">{value}</Text>
  </View>
)

/** One month, with sample figures. */
export function BalanceHistoryYear({navigation, route}: ScreenProps<'BalanceHistoryYearScreen'>) {
  const {year, month = 'January'} = route.params ?? {}
  const translate = useTranslate()
  const [chosen, setChosen] = useState(month)
  const choose = (name: string) => setChosen(months.find(one => one.toUpperCase() === name) ?? name)
  return (
    <BalanceFrame title="Balance History" onBack={navigation.goBack}>
      <ChipRow names={months.map(name => name.toUpperCase())} chosen={chosen.toUpperCase()} onChoose={choose} />
      <ScrollView contentContainerStyle={styles.page}>
        <Card title={[chosen, year].filter(Boolean).join(' ')}>
          {summary.map(entry => (
            <Row key={entry.title} {...entry} />
          ))}
        </Card>
        <Card title={`${translate('Transactions')} (${transactions.length})`}>
          {transactions.map(entry => (
            <Row key={entry.title} {...entry} />
          ))}
        </Card>
      </ScrollView>
    </BalanceFrame>
  )
}
