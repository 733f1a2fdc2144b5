import type {Looks} from '@/testing/look'
import type {AddItemsRoutes} from './routes'

export const looks: Looks<AddItemsRoutes> = {
  PreAddNewProductScreen: {},
  EditProductScreen: {params: {productId: 101}, also: {'new item': {params: {}}}},
  ResellSwapAddProductScreen: {params: {productId: 102, actionName: 'resell'}},
  AddNewChoiceScreen: {},
  AddNewProductFinalInfoScreen: {params: {prodId: 102}},
  ResellSwapThanksPageScreen: null,
  MediaPageScreen: null,
  ShareToVeskScreen: null,
  NewMyInstagramScreen: {},
  MyTiktokScreen: {},
  RecordVideoScreen: {},
}
