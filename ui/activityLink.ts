import {config} from '@/platform/config'
import type {useNavigate} from './navigate'

const parsed = (link: string) => {
  const [kind, ...rest] = link.replace(`${config.coreUrl}/`, '').replace('activity/', '').split('/')
  const pairs = rest.flatMap((name, at) => (at % 2 ? [] : [[name, rest[at + 1] ?? '']]))
  return {kind, params: Object.fromEntries(pairs) as Record<string, string>}
}

/** Opens the screen that a notification's link names. Its kinds are cut after four letters. */
export const handleActivityNavigationBasedOnUrl = (link: string, navigate: ReturnType<typeof useNavigate>) => {
  const {kind, params} = parsed(link)
  console.log(`Switch Case: ${kind}`)
  if (kind === 'User') navigate('UserPublicProfileScreen', {username: '', ...params})
  if (kind === 'Orde') navigate('OrderDetailsScreen', {orderId: params['id'] ?? '', orderType: 'resell'})
  if (kind === 'Comm' && params['item_type'] === 'Item')
    navigate('ProductDetailsScreen', {productId: params['item_id'] ?? '', notifiableId: params['id']})
}
