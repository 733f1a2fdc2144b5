import {languageKey} from '@/lib/language'
import {appPlatform, appVersion, userAgent} from '@/platform/device'
import type {RootState} from '@/store'
import {getAuth, getDev, getInit, getPluginUUID, getSessionId} from '@/store/selectors'

/** The media type that asks for one version of an endpoint. */
export const version = (number: string) => `application/vnd.vesk.v${number}+json`

/** Headers of every request to the server. An undefined one is left out. */
export type RequestHeaders = Record<string, string | undefined>

export const commonHeaders = (state: RootState): RequestHeaders => ({
  'Custom-User-Agent': userAgent,
  'Client-UUID': getPluginUUID(state),
  session: getSessionId(state),
  telescope: String(!!getDev(state)),
})

/** What a screen adds to its requests: the device and, where the endpoint has one, its version. */
export const deviceHeaders = (endpointVersion?: string): RequestHeaders => ({
  'App-Platform': appPlatform,
  'App-Version': appVersion,
  ...(endpointVersion && {Accept: version(endpointVersion)}),
})

export const headersForToken = (token?: string): RequestHeaders =>
  token ? {Authorization: `Bearer ${token}`, 'PLUGIN-TOKEN': token} : {}
export const tokenHeaders = (state: RootState) => headersForToken(getAuth(state).accessData?.token)

/** The headers of every request from a screen, unless the screen replaces them. */
export const screenHeaders = (state: RootState): RequestHeaders => {
  const {Authorization, 'PLUGIN-TOKEN': token} = tokenHeaders(state)
  return {
    Accept: 'application/json',
    ...(getInit(state).type === 'plugin' ? {'PLUGIN-TOKEN': token} : {Authorization}),
    ...commonHeaders(state),
    'X-Lang': languageKey(state.appConfig),
    'App-Platform': 'web',
    'App-Version': '',
  }
}

/** Spread into a worker's headers, it leaves the token out. */
export const anonymous = {Authorization: undefined, 'PLUGIN-TOKEN': undefined}
/** Spread into a worker's headers, it leaves the device out. */
export const anyDevice = {'App-Platform': undefined, 'App-Version': undefined}
