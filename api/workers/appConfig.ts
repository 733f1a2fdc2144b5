import {anonymous, version} from '@/api/headers'
import {send as sendBare} from '@/api/http'
import {withQuery, type Answer} from '@/api/route'
import {api, type Url} from '@/api/table'
import {worker} from '@/api/worker'
import {women} from '@/lib/genders'
import {config} from '@/platform/config'
import {describeDevice} from '@/platform/describeDevice'
import {
  getAddProductGenders,
  getAddProductGendersFail,
  getAddProductGendersSuccess,
  getAppConfig,
  getAppConfigFail,
  getAppConfigSuccess,
  getBrands,
  getBrandsDiscoverFilters,
  getBrandsDiscoverFiltersFail,
  getBrandsDiscoverFiltersSuccess,
  getBrandsFail,
  getBrandsSuccess,
  getCategories,
  getCategoriesFail,
  getCategoriesSuccess,
  getCurrencies,
  getCurrenciesFail,
  getCurrenciesSuccess,
  getDeviceInfo,
  getDeviceInfoSuccess,
  getDictionaries,
  getDictionariesFail,
  getDictionariesSuccess,
  getFeeders,
  getFeedersFail,
  getFeedersSuccess,
  getGenders,
  getGendersFail,
  getGendersSuccess,
  getProfilesGenders,
  getProfilesGendersFail,
  getProfilesGendersSuccess,
  getSizes,
  getSizesFail,
  getSizesSuccess,
  getWardrobeStatuses,
  getWardrobeStatusesFail,
  getWardrobeStatusesSuccess,
} from '@/store/appConfig'
import {getPluginUUID, getProfileGenderId} from '@/store/selectors'

export const getAppConfigAsync = worker(getAppConfig, async ({payload}, {send, getState, dispatch}) => {
  const clientId = getPluginUUID(getState())
  if (!clientId) return
  const answer = await send('GET', api.init(clientId), {headers: anonymous})
  if (!answer.ok) return dispatch(getAppConfigFail(answer))
  if (!answer.data.config) return dispatch(getAppConfigFail({status: answer.status}))
  dispatch(getAppConfigSuccess(answer.data))
  try {
    payload.callback?.()
  } catch {
    dispatch(getAppConfigFail())
  }
})

export const getDictionariesAsync = worker(getDictionaries, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.dictionaries, {headers: anonymous})
  dispatch(answer.ok ? getDictionariesSuccess(answer.data) : getDictionariesFail(answer))
})

export const getBrandsAsync = worker(getBrands, async ({payload: {view}}, {send, dispatch}) => {
  const url = view ? api.brands(1, 15, '', view) : api.brands()
  const answer = await send('GET', url, {headers: {Accept: version('6.3')}})
  dispatch(answer.ok ? getBrandsSuccess(answer.data, view) : getBrandsFail(answer))
})

export const getBrandsDiscoverFiltersAsync = worker(
  getBrandsDiscoverFilters,
  async ({payload: {view}}, {send, getState, dispatch}) => {
    const url = api.getBrandsWithFilledCategories({
      has_logo: 1,
      has_categories: 1,
      gender: getProfileGenderId(getState()) ?? women,
      per_page: 200,
      review: 1,
      unique_category: true,
      priority: 1,
    })
    const answer = await send('GET', url, {headers: {Accept: version('6.3')}})
    dispatch(answer.ok ? getBrandsDiscoverFiltersSuccess(answer.data, view) : getBrandsDiscoverFiltersFail(answer))
  },
)

export const getCategoriesAsync = worker(getCategories, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.getCategories({}), {headers: {Accept: version('3.9')}})
  dispatch(answer.ok ? getCategoriesSuccess([answer.data].flat()) : getCategoriesFail(answer))
})

export const getFeedersAsync = worker(getFeeders, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.getFeeders({}), {headers: anonymous})
  dispatch(answer.ok ? getFeedersSuccess(answer.data) : getFeedersFail(answer))
})

export const getSizesAsync = worker(getSizes, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.sizes, {headers: {Accept: version('3.9')}})
  dispatch(answer.ok ? getSizesSuccess(answer.data) : getSizesFail(answer))
})

export const getGendersAsync = worker(getGenders, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.genders, {headers: anonymous})
  dispatch(answer.ok ? getGendersSuccess(answer.data) : getGendersFail(answer))
})

export const getCurrenciesAsync = worker(getCurrencies, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.currencies, {headers: anonymous})
  dispatch(answer.ok ? getCurrenciesSuccess(answer.data) : getCurrenciesFail(answer))
})

export const getWardrobeStatusesAsync = worker(getWardrobeStatuses, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.wardrobeStatuses, {headers: {'PLUGIN-TOKEN': undefined}})
  dispatch(answer.ok ? getWardrobeStatusesSuccess(answer.data) : getWardrobeStatusesFail(answer))
})

export const getProfilesGendersAsync = worker(getProfilesGenders, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.profileGenders, {headers: anonymous})
  dispatch(answer.ok ? getProfilesGendersSuccess(answer.data) : getProfilesGendersFail(answer))
})

export const getAddProductGendersAsync = worker(getAddProductGenders, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.getGenderGeneral, {headers: {...anonymous, Accept: version('3.9')}})
  dispatch(answer.ok ? getAddProductGendersSuccess(answer.data) : getAddProductGendersFail(answer))
})

// An outside service may answer, so it gets none of the app's headers.
export const getDeviceInfoAsync = worker(getDeviceInfo, async (_, {dispatch}) => {
  const lookUp = config.ipLookupUrl as Url<{GET: Answer<{ip: string}>}>
  const [device, answer] = await Promise.all([describeDevice(), sendBare('GET', withQuery(lookUp, {format: 'json'}))])
  dispatch(answer.ok ? getDeviceInfoSuccess({device_ip: answer.data.ip, ...device}) : getAppConfigFail(answer))
})
