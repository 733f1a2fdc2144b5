import {startListening} from '@/store'
import {privateSlices} from '@/store/reducers'
import {toolsFor, type Worker} from '../worker'
import * as addNewProductSecondLifeIcons from './addNewProductSecondLifeIcons'
import * as appConfig from './appConfig'
import * as auth from './auth'
import * as availableSocialLoginTypes from './availableSocialLoginTypes'
import * as cartQuantity from './cartQuantity'
import * as deliveryMethods from './deliveryMethods'
import * as discoverBrandsTops from './discoverBrandsTops'
import * as discoverNewItems from './discoverNewItems'
import * as discoverSearchHistoriesProducts from './discoverSearchHistoriesProducts'
import * as discoverSecondHandItems from './discoverSecondHandItems'
import * as discoverTopUsers from './discoverTopUsers'
import * as guides from './guides'
import * as initAppDataVersions from './initAppDataVersions'
import * as jsScripts from './jsScripts'
import * as log from './log'
import * as marketplace from './marketplace'
import * as paymentMethods from './paymentMethods'
import * as productsToAdd from './productsToAdd'
import * as profileInfo from './profileInfo'
import * as profiles from './profiles'
import * as recommendations from './recommendations'
import * as recommendationsHeader from './recommendationsHeader'
import * as recommendationsHome from './recommendationsHome'
import * as regions from './regions'
import * as searchBlocks from './searchBlocks'
import * as selectedItemActions from './selectedItemActions'
import * as sessions from './sessions'
import * as shareUsers from './shareUsers'
import * as socialBlocks from './socialBlocks'
import * as socialScreenData from './socialScreenData'
import * as stylings from './stylings'
import * as takebackBanners from './takebackBanners'
import * as takebackTypes from './takebackTypes'
import * as tips from './tips'
import * as veskMenuIcons from './veskMenuIcons'
import * as veskState from './veskState'
import * as wallPosts from './wallPosts'
import * as wardrobe from './wardrobe'
import * as wardrobeOnMe from './wardrobeOnMe'
import * as widgetData from './widgetData'

/** The workers of each slice, under its name. */
const bySlice = {
  addNewProductSecondLifeIcons,
  appConfig,
  auth,
  availableSocialLoginTypes,
  cartQuantity,
  deliveryMethods,
  discoverBrandsTops,
  discoverNewItems,
  discoverSearchHistoriesProducts,
  discoverSecondHandItems,
  discoverTopUsers,
  guides,
  initAppDataVersions,
  jsScripts,
  log,
  marketplace,
  paymentMethods,
  productsToAdd,
  profileInfo,
  profiles,
  recommendations,
  recommendationsHeader,
  recommendationsHome,
  regions,
  searchBlocks,
  selectedItemActions,
  sessions,
  shareUsers,
  socialBlocks,
  socialScreenData,
  stylings,
  takebackBanners,
  takebackTypes,
  tips,
  veskMenuIcons,
  veskState,
  wallPosts,
  wardrobe,
  wardrobeOnMe,
  widgetData,
}

const personal: string[] = ['auth', ...privateSlices]
export const workers = Object.entries(bySlice).flatMap(([slice, file]) =>
  Object.values<Worker>(file).map(one => ({...one, isPersonal: personal.includes(slice)})),
)

export const startWorkers = () => {
  for (const {match, run, isPersonal} of workers)
    startListening({
      predicate: match,
      effect: async (action, {getState, dispatch}) =>
        void (await run(action as never, toolsFor(action as never, getState, dispatch, isPersonal))),
    })
}
