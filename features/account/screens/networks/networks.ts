import {canSignInWith} from '@/platform/socialSignIn'

/** The networks whose accounts can be connected to the own one. */
export const networks = {
  google: 'Google',
  apple: 'Apple',
  facebook: 'Facebook',
  twitter: 'Twitter',
  instagram: 'Instagram',
  tiktok: 'TikTok',
}
export type Network = keyof typeof networks

/** Those that this build can ask, and those that are connected already. */
export const shownNetworks = (linked: readonly string[]) =>
  (Object.keys(networks) as Network[]).filter(
    network => linked.includes(network) || network === 'instagram' || network === 'tiktok' || canSignInWith(network),
  )
