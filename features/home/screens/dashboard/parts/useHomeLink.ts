import type {BlockLink, LinkTarget} from '@/api/records/blocks'
import {useNavigate, useOpenLink} from '@/ui/navigate'

/** Opens the screen of a link, else the shopping feed. */
export const useHomeLink = () => {
  const navigate = useNavigate()
  const openLink = useOpenLink()
  return ({link}: BlockLink, params?: LinkTarget['params']) =>
    link?.screen ? openLink(link.screen, params ?? link.params) : navigate('HomeScreen')
}
