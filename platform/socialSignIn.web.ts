import type {SocialProvider, TwitterTokens} from './socialSignIn'

export type {SocialProvider, TwitterTokens}

/** No provider's window opens in a browser: the local server knows these tokens. */
export const canSignInWith = (_provider: SocialProvider | 'twitter') => true
export const tokenFrom = async (provider: SocialProvider, _showPage: unknown): Promise<string | undefined> =>
  `${provider}-demo`
export const signInTwitter = async (): Promise<TwitterTokens | undefined> => ({
  accessToken: 'twitter-demo',
  accessSecretToken: 'twitter-demo',
})
