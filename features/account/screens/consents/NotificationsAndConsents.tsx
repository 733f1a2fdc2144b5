import {MenuRow} from '@/ui/forms/MenuRow'
import {Screen} from '@/ui/frame/Screen'
import {useNavigate} from '@/ui/navigate'
import {FormScroll} from '../../parts/FormScroll'
import {Section} from '../../parts/Section'
import {AccountNotifications} from './AccountNotifications'

export function NotificationsAndConsents() {
  const navigate = useNavigate()
  return (
    <Screen title="Notifications & Consents">
      <FormScroll>
        <Section title="Notifications">
          <AccountNotifications isPage />
        </Section>
        <Section title="Consents">
          <MenuRow title="Blocked Accounts" onPress={() => navigate('BlockedScreen')} />
        </Section>
      </FormScroll>
    </Screen>
  )
}
