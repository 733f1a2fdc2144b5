import type {UnknownAction} from '@reduxjs/toolkit'

import type {InitDataVersion} from '@/api/records/startup'
import {appPlatform, appVersion} from '@/platform/device'
import type {AppDispatch, RootState} from '@/store'
import {
  getAddProductGenders,
  getBrands,
  getCategories,
  getCurrencies,
  getDictionaries,
  getGenders,
  getProfilesGenders,
  getSizes,
  getWardrobeStatuses,
} from '@/store/appConfig'
import {getDeliveryMethods} from '@/store/deliveryMethods'
import {getGuides} from '@/store/guides'
import {getInitAppDataVersions} from '@/store/initAppDataVersions'
import {getPaymentsMethods} from '@/store/paymentMethods'
import {getGuideScreen} from '@/store/recommendations'
import {getRecommendationsHeader} from '@/store/recommendationsHeader'
import {getSelectedItemActions} from '@/store/selectedItemActions'
import {getTakeBackBanners} from '@/store/takebackBanners'
import {getTakeBackTypes} from '@/store/takebackTypes'

export type Store = {getState: () => RootState; dispatch: AppDispatch}

type Dictionary = {
  load: (appPlatform: string, appVersion: string) => UnknownAction
  held: (state: RootState) => unknown[] | undefined
}

/** By the names that the server's list of versions gives them. */
const dictionaries: Record<string, Dictionary> = {
  Categories: {load: getCategories, held: state => state.appConfig.categories},
  'Profiles Genders': {load: getProfilesGenders, held: state => state.appConfig.profileGenders},
  Dictionaries: {load: getDictionaries, held: state => state.appConfig.colors},
  Sizes: {load: () => getSizes(), held: state => state.appConfig.sizes},
  Genders: {load: getGenders, held: state => state.appConfig.genders},
  Brands: {load: getBrands, held: state => state.appConfig.brands.items},
  'Wardrobe Statuses': {load: getWardrobeStatuses, held: state => state.appConfig.wardrobeStatuses},
  Currencies: {load: getCurrencies, held: state => state.appConfig.currencies},
  Guides: {load: getGuides, held: state => state.guides.items},
  'Shop Delivery Methods': {load: getDeliveryMethods, held: state => state.deliveryMethods.items},
  'Payments methods': {load: getPaymentsMethods, held: state => state.paymentMethods.items},
  'Recommendations Header': {load: getRecommendationsHeader, held: state => state.recommendationsHeader.items},
  'Add Product Genders': {load: getAddProductGenders, held: state => state.appConfig.addProductGenders},
  'Selected Item Blocks': {load: getSelectedItemActions, held: state => state.selectedItemActions.items},
  'Takes Backs Banner': {load: getTakeBackBanners, held: state => state.takebackBanners.items},
  'Takes Backs Types': {load: getTakeBackTypes, held: state => state.takebackTypes.items},
}

/** Loads the dictionaries that the device lacks, and those of which the server has a newer version. */
export const handleCheckInitAppDataVersions = ({getState, dispatch}: Store, isForced?: boolean) => {
  const state = getState()
  const stored = state.initAppDataVersions.items
  const isFirst = !stored?.length

  // The lists are matched by place: their entries never change it.
  const compareInitAppDataVersions = (old: InitDataVersion[], current: InitDataVersion[]) => {
    for (const [at, {version, action}] of current.entries()) {
      if (version === old[at]?.version) continue
      if (action === 'Menu Screen') dispatch(getGuideScreen(getState().recommendations.sessionID))
      else if (Object.hasOwn(dictionaries, action)) dispatch(dictionaries[action]!.load(appPlatform, appVersion))
    }
  }
  if (isFirst || !isForced)
    dispatch(getInitAppDataVersions(appPlatform, appVersion, isFirst ? null : stored, compareInitAppDataVersions))

  // The versions are stored even where a dictionary failed to load, which would then stay empty.
  for (const {load, held} of Object.values(dictionaries))
    if (isFirst || !held(state)?.length) dispatch(load(appPlatform, appVersion))
}
