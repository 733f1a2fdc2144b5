import {CodePage} from '@/platform/CodePage'
import {config} from '@/platform/config'
import {ProviderPage} from '@/ui/overlay/ProviderPage'

type Props = {
  /** Gets the code with which the server connects the account. */
  onLoginSuccess: (code: string) => void
  onClose: () => void
}

const target = `${config.webAppUrl}/api/users/socialites/callback/no-response`
const question = new URLSearchParams({
  client_id: config.instagramAppId,
  redirect_uri: target,
  scope: 'user_profile,user_media',
  response_type: 'code',
})

/** Instagram's own page, where the member lets VESK see their pictures. */
export const InstagramLoginDialog = ({onLoginSuccess, onClose}: Props) => (
  <ProviderPage title="Instagram" onClose={onClose}>
    <CodePage
      url={`https://api.instagram.com/oauth/authorize?${question.toString()}`}
      target={target}
      onCode={onLoginSuccess}
      onFailure={onClose}
    />
  </ProviderPage>
)
