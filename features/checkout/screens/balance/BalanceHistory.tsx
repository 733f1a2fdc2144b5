import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {MenuRow} from '@/ui/forms/MenuRow'
import {useNavigate} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {BalanceFrame, Card} from './BalanceFrame'
import {ChipRow} from './ChipRow'

const styles = StyleSheet.create({page: {paddingHorizontal: space.page, paddingBottom: space.page}})

const years = [2023, 2022, 2021]
const rows = [
  {month: 'January', balance: '£42.00'},
  {month: 'February', balance: '£64.50'},
  {month: 'March', balance: '£18.00'},
]

/** The months of a year, with sample figures. */
export function BalanceHistory({navigation}: ScreenProps<'BalanceHistoryScreen'>) {
  const navigate = useNavigate()
  const [year, setYear] = useState(2023)
  return (
    <BalanceFrame title="Balance History" onBack={navigation.goBack}>
      <ChipRow names={years.map(String)} chosen={String(year)} onChoose={name => setYear(Number(name))} />
      <ScrollView contentContainerStyle={styles.page}>
        <Card title={String(year)}>
          {rows.map(({month, balance}) => (
            <MenuRow key={month} name={month} onPress={() => navigate('BalanceHistoryYearScreen', {year, month})}>
              <Text type="name">{balance}</Text>
            </MenuRow>
          ))}
        </Card>
      </ScrollView>
    </BalanceFrame>
  )
}
