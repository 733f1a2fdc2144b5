import {useNavigate, usePush} from '@/ui/navigate'

/** Opens a page that a partner named, in the shop browser alone. */
export const usePartnerPage = (sessionActionView: string) => {
  const navigate = useNavigate()
  const push = usePush()
  const params = (url: string) => ({selectedItem: {url}, sessionActionView, hideBottomBar: true})
  return {
    open: (url: string) => navigate('ExternalProductCartScreen', params(url)),
    /** Above all others, even when the page is open further down. */
    openAgain: (url: string) => push('ExternalProductCartScreen', params(url)),
  }
}
