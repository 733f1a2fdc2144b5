import {useRef, type ReactNode} from 'react'
import {StyleSheet, View, type ScrollView} from 'react-native'

import {usePaymentMethods} from '@/features/checkout/pay/usePaymentMethods'
import {appVersion} from '@/platform/device'
import {AccordionRow} from '@/ui/forms/AccordionRow'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {FormScroll} from '../../parts/FormScroll'
import {useLogout} from '../../useLogout'
import {AccountNotifications} from '../consents/AccountNotifications'
import {EmailForm} from '../contact/EmailForm'
import {PhoneForm} from '../contact/PhoneForm'
import {DeleteAccount} from '../deletion/DeleteAccount'
import {DetailsForm} from '../details/DetailsForm'
import {SocialMedia} from '../networks/SocialMedia'
import {PasswordForm} from '../password/PasswordForm'
import {PayoutsWithPaypal} from '../payouts/PayoutsWithPaypal'
import {PayoutsWithStripe} from '../payouts/PayoutsWithStripe'
import {AppAppearance} from './AppAppearance'
import {ProfileLink} from './ProfileLink'

const styles = StyleSheet.create({
  rows: {overflow: 'hidden'},
  out: {marginTop: space.xl},
  version: {marginTop: space.m, textAlign: 'right'},
})

/** All settings of the account, each in a row that unfolds or leads on. */
export function AccountTab() {
  const translate = useTranslate()
  const logOut = useLogout()
  const page = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const {offers} = usePaymentMethods()

  const scrollTo = (row: View) => {
    if (content.current) row.measureLayout(content.current, (_, y) => page.current?.scrollTo({y, animated: true}))
  }
  const panel = (label: string, children: ReactNode) => (
    <AccordionRow label={label} onOpen={scrollTo}>
      {children}
    </AccordionRow>
  )
  return (
    <FormScroll ref={page}>
      <View ref={content} style={styles.rows}>
        {panel('User Details/Bio', <DetailsForm />)}
        {panel('Email', <EmailForm />)}
        {panel('Phone', <PhoneForm />)}
        <AccordionRow label="Shipping Details" route="AddressesScreen" />
        {panel('Social Media', <SocialMedia />)}
        {offers('stripe') && (
          <AccordionRow label="Payouts With Stripe">
            <PayoutsWithStripe />
          </AccordionRow>
        )}
        {offers('paypal') && panel('Get Paid with PayPal', <PayoutsWithPaypal />)}
        {panel('Notifications And Other Consents', <AccountNotifications />)}
        {panel('Password', <PasswordForm />)}
        <AccordionRow label="Transaction History" route="TransactionHistoryScreen" />
        <AccordionRow label="Blocked" route="BlockedScreen" />
        {panel('App Appearance', <AppAppearance />)}
        {panel('Delete Account', <DeleteAccount />)}
      </View>
      <ProfileLink />
      <Button title="Log out" style={styles.out} onPress={() => logOut('Settings')} />
      <Text type="note" tone="secondary" style={styles.version}>
        {`${translate('ver.')} ${appVersion}`}
      </Text>
    </FormScroll>
  )
}
