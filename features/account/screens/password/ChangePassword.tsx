import {Screen} from '@/ui/frame/Screen'
import {FormScroll} from '../../parts/FormScroll'
import {PasswordForm} from './PasswordForm'

export const ChangePassword = () => (
  <Screen title="Change Password">
    <FormScroll>
      <PasswordForm isPage />
    </FormScroll>
  </Screen>
)
