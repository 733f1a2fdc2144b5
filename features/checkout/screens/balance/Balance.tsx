import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'

import {Button} from '@/ui/forms/Button'
import {MenuRow} from '@/ui/forms/MenuRow'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {HeartIcon} from '@/ui/icons/HeartIcon'
import {useNavigate} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {CustomTabView} from '@/ui/tabs/CustomTabView'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space, themed} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {BalanceFrame, Card} from './BalanceFrame'

const styles = StyleSheet.create({
  page: {gap: space.xl, padding: space.page},
  tabs: {marginTop: space.l},
  plain: {borderTopWidth: 0},
  centred: {alignItems: 'center', gap: space.s},
  text: {textAlign: 'center'},
})
const useStyles = themed(theme => ({
  pending: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: space.m,
    paddingVertical: space.l,
    borderTopWidth: 1,
    borderTopColor: theme.borderBottomColor,
  },
}))

// Nothing can be withdrawn or given yet.
const nothing = () => {}

function MyBalance() {
  const themedStyles = useStyles()
  const translate = useTranslate()
  const navigate = useNavigate()
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Card>
        <View style={styles.centred}>
          <Text type="display">£124.50</Text>
          <Text type="body">Available Balance</Text>
          <Text type="note" tone="secondary">
            8 Items Sold
          </Text>
        </View>
        <View style={themedStyles.pending}>
          <Text type="row">Pending Balance</Text>
          <Text type="name">£18.00</Text>
        </View>
        <VeskButton title="Withdraw to bank account" fill onPress={nothing} />
      </Card>
      <Card>
        <View style={styles.centred}>
          <Text type="heading">{translate('VESK FOR GOOD')}</Text>
          <HeartIcon color={colors.heart} />
          <Text type="body" style={styles.text}>
            {translate('Donate to one of our partnered charities')}
          </Text>
          <Text type="note" tone="secondary" style={styles.text}>
            {translate('Your chosen charity will receive 100% of your donation')}
          </Text>
        </View>
        <Button title="Choose Charity" onPress={nothing} />
      </Card>
      <Card>
        <MenuRow title="History" style={styles.plain} onPress={() => navigate('BalanceHistoryScreen')} />
      </Card>
    </ScrollView>
  )
}

/** What a member has earned; its figures are samples. */
export function Balance({navigation}: ScreenProps<'BalanceScreen'>) {
  const translate = useTranslate()
  const {homeConnectBackground} = useTheme()
  const [index, setIndex] = useState(0)
  const tabs = ['My Balance', 'Setup Wallet']
  return (
    <BalanceFrame title="Balance" onBack={navigation.goBack}>
      <CustomTabView
        routes={tabs.map(key => ({key, title: translate(key)}))}
        index={index}
        setIndex={setIndex}
        tabBarCustomStyles={styles.tabs}
        tabInactiveColor={homeConnectBackground}
        renderScene={({key}) =>
          key === 'My Balance' ? (
            <MyBalance />
          ) : (
            <View style={styles.page}>
              <Text type="body">Setup Wallet - Content</Text>
            </View>
          )
        }
      />
    </BalanceFrame>
  )
}
