import {Screen} from '@/ui/frame/Screen'
import {FormScroll} from '../../parts/FormScroll'
import {EmailForm} from './EmailForm'

export const EditEmailInfo = () => (
  <Screen title="Email">
    <FormScroll>
      <EmailForm isPage />
    </FormScroll>
  </Screen>
)
