import {anonymous, anyDevice, version} from '@/api/headers'
import type {SignedIn} from '@/api/records/auth'
import type {PendingProduct} from '@/api/records/items'
import type {Answer, Id} from '@/api/route'
import {api, type Url} from '@/api/table'
import {wordsFor} from '@/api/wordsFor'
import {worker} from '@/api/worker'
import {expiresAt, hasExpired} from '@/lib/expiry'
import {
  auth,
  authCheckState,
  authFail,
  authStart,
  authSuccess,
  checkAuthTimeout,
  logout,
  logoutSucceed,
} from '@/store/auth'
import {clearDiscoverBrandsTops} from '@/store/discoverBrandsTops'
import {clearDiscoverNewItems} from '@/store/discoverNewItems'
import {clearDiscoverSearchHistoriesProducts} from '@/store/discoverSearchHistoriesProducts'
import {clearDiscoverSecondHandItems} from '@/store/discoverSecondHandItems'
import {clearDiscoverTopUsers} from '@/store/discoverTopUsers'
import {addLog} from '@/store/log'
import {clearMarketplace} from '@/store/marketplace'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {clearLastAddedItems, saveProductsToAdd} from '@/store/productsToAdd'
import {clearRecommendations} from '@/store/recommendations'
import {getAuth, getInit} from '@/store/selectors'
import {clearStylings} from '@/store/stylings'
import {clearWallPosts} from '@/store/wallPosts'
import {clearWardrobe} from '@/store/wardrobe'
import {clearWardrobeOnMe} from '@/store/wardrobeOnMe'
import {setIsProductAddedToBrowserHistory} from '@/store/widgetData'

/** Tells whether the sign-in that the device kept still holds. */
export const authCheckStateSaga = worker(authCheckState, async (_, {send, getState, dispatch}) => {
  const {accessData, user} = getAuth(getState())
  const lastLoginType = getInit(getState()).type
  if (!accessData?.token || user?.lastLoginType !== lastLoginType || hasExpired(accessData)) return dispatch(logout())

  let unread: number | undefined = 0
  if (lastLoginType === 'shop') {
    const answer = await send('GET', api.unread_notifications, {headers: {Accept: version('3.0'), ...anyDevice}})
    unread = answer.ok ? (answer.data.unread ?? answer.data.notifications) : user.unread_notifications
  }
  const now = getAuth(getState())
  if (now.accessData?.token !== accessData.token) return
  dispatch(authSuccess({...now.user, unread_notifications: unread ?? 0, lastLoginType}, accessData))
  dispatch(checkAuthTimeout((expiresAt(accessData) - Date.now()) / 1000))
})

/** The widget's sign-in; the phone app's screens ask the server themselves. */
export const authSigninSaga = worker(auth, async ({method, data, onSuccess, navigation}, tools) => {
  const {send, getState, dispatch} = tools
  const lastLoginType = getInit(getState()).type
  dispatch(authStart())
  const answer = await send('POST', api[method] as Url<{POST: Answer<SignedIn>}>, {
    body: data,
    headers: {Accept: version('3.0'), ...anonymous, ...anyDevice},
  })
  if (!answer.ok) {
    if (answer.data?.verify === false) navigation?.push('/verify-account')
    dispatch(openAlertMobile('error', answer.data?.message))
    return dispatch(authFail(answer.data))
  }
  const {user_data, access_data} = answer.data
  dispatch(authSuccess({...user_data, lastLoginType}, access_data))
  dispatch(checkAuthTimeout((expiresAt(access_data) - Date.now()) / 1000))
  if (lastLoginType !== 'plugin') return
  dispatch(addLog('signin'))
  onSuccess?.()
})

/** What was picked before the sign-in goes into the wardrobe now. */
export const authStorageSaga = worker(authSuccess, ({callback}, {getState, dispatch}) => {
  const {appConfig, productsToAdd} = getState()
  if (appConfig.is_widget) dispatch(setIsProductAddedToBrowserHistory(false))
  dispatch(clearRecommendations())
  const {items, addProductsToWardrobeAfterAuthIds: picked} = productsToAdd
  if (!items.length || !picked.length) return callback?.()
  const saved = (ids: Id[] = [], products: PendingProduct[] = []) =>
    callback?.(
      '/profile',
      products.map((product, at) => ({...product, databaseItemId: ids[at]})),
    )
  dispatch(saveProductsToAdd(picked, saved, () => dispatch(logout()), 'web', ''))
})

const clearLists = [
  clearRecommendations,
  clearMarketplace,
  clearWardrobe,
  clearStylings,
  clearWardrobeOnMe,
  clearDiscoverTopUsers,
  clearDiscoverBrandsTops,
  clearDiscoverNewItems,
  clearDiscoverSearchHistoriesProducts,
  clearDiscoverSecondHandItems,
  clearWallPosts,
  clearLastAddedItems,
]

export const logoutSaga = worker(logout, async (_, {send, getState, dispatch}) => {
  for (const clear of clearLists) dispatch(clear())
  const {accessData} = getAuth(getState())
  // Without a valid token there is nothing to end on the server. Browsers forget the token with the tab.
  if (!accessData?.token || hasExpired(accessData)) {
    dispatch(logoutSucceed())
    return dispatch(openAlertMobile('success', 'Logged Out.'))
  }
  const answer = await send('POST', api.logout, {headers: {Accept: version('3.1'), ...anyDevice}})
  if (!answer.ok) {
    const words = wordsFor(answer)
    console.log('The sign-out failed:', words)
    return dispatch(openAlertMobile('error', words))
  }
  dispatch(openAlertMobile('success', answer.data.message))
  dispatch(logoutSucceed())
  if (getInit(getState()).type === 'plugin') dispatch(addLog('logout'))
})

// A longer wait would end at once.
const longestWait = 2 ** 31 - 1
const sleep = (time: number) => new Promise(resolve => setTimeout(resolve, Math.min(time, longestWait)))

export const checkAuthTimeoutSaga = worker(checkAuthTimeout, async ({expirationTime}, {getState, dispatch}) => {
  const end = Date.now() + expirationTime * 1000
  while (Date.now() < end) await sleep(end - Date.now())
  // Somebody else may have signed in since, for longer.
  const {isLoggedIn, accessData} = getAuth(getState())
  if (isLoggedIn && hasExpired(accessData)) dispatch(logout())
})
