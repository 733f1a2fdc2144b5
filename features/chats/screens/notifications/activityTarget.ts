import type {Activity} from '@/api/records/notifications'

export type ActivityTarget = {url: string} | {screen: string; params?: Record<string, unknown>}

/** Where a notification leads: to a page of the web, else to a screen, which learns that this is a new visit. */
export const activityTarget = ({link}: Pick<Activity, 'link'>, visit: number): ActivityTarget | undefined => {
  const {screen, params} = link ?? {}
  if (params?.webViewUrlParam) return {url: String(params.webViewUrlParam)}
  if (!screen) return undefined
  const extra = {wardrobeGeneratedTokenRedirect: visit, redirectBackToPreviousScreen: true}
  return {screen, params: params && {...params, ...extra}}
}
