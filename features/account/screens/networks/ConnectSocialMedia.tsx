import {Screen} from '@/ui/frame/Screen'
import {FormScroll} from '../../parts/FormScroll'
import {SocialMedia} from './SocialMedia'

export const ConnectSocialMedia = () => (
  <Screen title="Connect Social Media">
    <FormScroll>
      <SocialMedia />
    </FormScroll>
  </Screen>
)
