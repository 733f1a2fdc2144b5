import type {BlockLink} from '@/api/records/blocks'
import {useNavigate, useOpenLink} from '@/ui/navigate'

/** Opens the screen of a link, else the shopping feed. */
export const useHomeLink = () => {
  const navigate = useNavigate()
  const openLink = useOpenLink()
  return ({link}: BlockLink, params = link?.params) =>
    link?.screen ? openLink(link.screen, params) : navigate('HomeScreen')
}
