import {currentRoute} from '@/lib/currentRoute'
import {logEvent} from '@/platform/analytics'
import {logAttribution} from '@/platform/attribution'
import {appPlatform, appVersion} from '@/platform/device'
import {storage} from '@/platform/storage'
import {mayTrack} from '@/platform/tracking'
import {useAppStore, type AppDispatch, type RootState} from '@/store'
import {setSessionAction} from '@/store/sessions'

/** What happened: its `place`, `value`, `tap_element_id`, item and so on. */
export type AnalyticsParams = Record<string, unknown>

/** The analytics service gets these events as taps, the server and the attribution service by their own names. */
const menuEvents = new Set([
  'open_my_wishlist',
  'open_price_alerts',
  'open_shopping',
  'open_marketplace',
  'open_browser',
  'open_add_item',
  'open_my_profile',
  'open_invite_friends',
  'open_following_profile',
  'open_resell',
  'open_tidlow',
  'open_dropoff',
  'open_hollin',
  'open_swap',
  'open_alterations',
  'open_sorrelby',
  'open_upcycle',
  'open_donate_for_charity',
  'open_donate_for_schools',
])

const homeTabs: unknown[] = ['Shopping', 'Marketplace', 'Menu']

/** Records an event on the server, and with the services of other makers where the user allows it. Never fails. */
export const handleAddFirebaseLog = async (
  name: string,
  dispatch: AppDispatch | undefined,
  sessionId: string | undefined,
  params: AnalyticsParams,
  dev?: boolean,
) => {
  params['device_model'] = await kept('deviceModel')
  params['device_id'] = await kept('deviceUniqueId')
  params['device_ip'] = await kept('deviceIp')
  if (params['routerScreenName'] === 'HomeScreen' && homeTabs.includes(params['place']))
    params['routerScreenName'] = `${params['place']}Screen`

  dispatch?.(setSessionAction(name, params, appPlatform, appVersion, sessionId))
  if (dev) return

  const told = {...params, session_id: sessionId}
  try {
    if (!(await mayTrack())) return
    logAttribution(name, told).catch(console.log)
    await logEvent(menuEvents.has(name) ? 'element_click' : name, told)
  } catch (error) {
    console.log(error)
  }
}

const kept = (key: string) =>
  storage
    .get(key)
    .catch(() => null)
    .then(value => value ?? '')

/** The fields by which every event names the member. */
export const profileFields = ({profileInfo: {profile}}: RootState): AnalyticsParams => ({
  user_id: profile?.id,
  profile_group_id: profile?.profile_group,
  profile_gender_id: profile?.gender?.id,
  name: profile?.name,
})

type Store = {getState: () => RootState; dispatch: AppDispatch}

/** Records an event with the active profile, the session and the screen in front; the caller's fields win. */
export const logTo = (store: Store, event: string, params: AnalyticsParams = {}) => {
  const state = store.getState()
  const all = {routerScreenName: currentRoute(), ...profileFields(state), ...params}
  void handleAddFirebaseLog(event, store.dispatch, state.sessions.session_id, all, state.profileInfo.profile?.dev)
}

export const useLog = () => {
  const store = useAppStore()
  return (event: string, params?: AnalyticsParams) => logTo(store, event, params)
}
