export type SocialProvider = 'apple' | 'facebook' | 'google'

/** No provider's window opens in a browser: the local server knows these tokens. */
export const canSignInWith = (_provider: SocialProvider) => true
export const tokenFrom = async (provider: SocialProvider, _showPage: unknown): Promise<string | undefined> =>
  `${provider}-demo`
