import {cornerControls} from './cornerControls'
import type {GridProduct} from './gridEntry'
import {pressTile} from './tapRule'

const item: GridProduct = {id: 7, type: 'ITEM', statuses: {resell: 0}}
const busy: GridProduct = {...item, statuses: {resell: 1}}
const shop: GridProduct = {...item, type: 'FEED_ITEM', url: 'https://shop.example.test/7'}
const wish: GridProduct = {id: 7, type: 'FEED_ITEM'}

type Tile = Parameters<typeof pressTile<GridProduct>>[0]
const seen =
  (log: unknown[][], name: string) =>
  (...args: unknown[]) =>
    void log.push([name, ...args])

const browser = (product: GridProduct, sessionActionView: string) => [
  'open',
  'ExternalProductCartScreen',
  {selectedItem: product, sessionActionView},
]
const details = ['open', 'ProductDetailsScreen', {productId: 7}]

test.each<[string, Partial<Tile>, unknown[] | undefined]>([
  ['an item opens', {}, details],
  ['whatever has a page opens in the browser', {product: shop}, browser(shop, 'PUBLIC_PROFILE')],
  ['also an item', {product: {...item, url: 'x'}, isMyWardrobeView: true}, browser({...item, url: 'x'}, 'MY_WARDROBE')],
  [
    'the browser hears of a wishlist first',
    {product: shop, isWishlist: true, isMyWardrobeView: true},
    browser(shop, 'WISHLIST'),
  ],
  ['a wish without a page does what its list says', {product: wish, isWishlist: true}, ['redirect']],
  ['elsewhere it opens as an item', {product: wish}, details],
  ['an item in progress does nothing', {product: {...item, processing: 1}}, undefined],
  ['"donate" selects from the first item on', {selectedActionName: 'donate'}, ['select', 7, 'donate']],
  ['any action goes on selecting', {selectedActionName: 'recycle', selectedProductIds: [3]}, ['select', 7, 'recycle']],
  ["but begins in the item's menu", {selectedActionName: 'recycle', selectedProductIds: []}, details],
  ['a running action keeps an item out', {product: busy, selectedActionName: 'donate'}, undefined],
  ['so does one that is sold', {product: {...item, bought: 1}, selectedActionName: 'donate'}, undefined],
  ['filling a board selects by id alone', {product: shop, selectedBoardId: 4}, ['select', 7]],
  ['and takes out again what is for sale', {product: busy, selectedBoardId: 4, selectedProductIds: [7]}, ['select', 7]],
  ['so does filling an order', {selectedOrderId: 4}, ['select', 7]],
  [
    "a charity's choice opens the form, whatever runs",
    {product: busy, selectedActionName: 'resell_for_charity'},
    ['charity', busy],
  ],
  ["a school's resale opens its own", {selectedActionName: 'resell_for_school'}, ['school', item]],
  ["a school's swap, too", {selectedActionName: 'swap_for_school'}, ['swap', item]],
  [
    'an import takes every tap',
    {product: busy, selectedActionName: 'donate', onClickSelectImage: () => {}},
    ['import', 7],
  ],
])('%s', (_, tile, expected) => {
  const log: unknown[][] = []
  const press = {
    product: item,
    itemImgClickRedirect: seen(log, 'redirect'),
    handleAddIdToSelectedIds: seen(log, 'select'),
    handleEditResellForCharityProduct: seen(log, 'charity'),
    handleEditResellForSchoolProduct: seen(log, 'school'),
    handleEditSwapForSchoolProduct: seen(log, 'swap'),
    ...tile,
    ...(tile.onClickSelectImage && {onClickSelectImage: seen(log, 'import')}),
  }
  pressTile<GridProduct>(press, seen(log, 'open') as never)
  expect(log).toEqual(expected ? [expected] : [])
})

type Corners = Parameters<typeof cornerControls<GridProduct>>[0]
const menu = {handleShowActionBtnModal: () => {}}
const board = {...menu, isMyWardrobeView: true, handleRemoveItemFromBoard: () => {}}
const list = {...board, isWishlist: true}

test.each<[string, Partial<Corners>, object]>([
  ['a grid without a menu has none', {}, {}],
  ['an item has its menu', menu, {itemMenu: true}],
  ['not while something is selected', {...menu, selectedActionName: 'donate'}, {}],
  ['nor while the server still works on it', {...menu, product: {...item, processing: 1}}, {}],
  ['nor while a board is filled', {...menu, selectedBoardId: 4}, {}],
  ['nor where the grid hides it', {...menu, hideActionModalOnProduct: true}, {}],
  ['on a board the other menu takes its place', board, {boardMenu: true}],
  ['a wish has a star', list, {star: {isFilled: false}}],
  ['filled once a list holds it', {...list, product: {...item, target: {collections: [1]}}}, {star: {isFilled: true}}],
  ['a product of a shop has a drop, too', {...list, product: shop}, {star: {isFilled: false}, drop: {isFilled: false}}],
  [
    'a percentage leaves it empty, a price fills it',
    {...list, product: {...shop, price_alert_data: {below: 40}}},
    {star: {isFilled: false}, drop: {isFilled: true}},
  ],
  [
    "one's own wish has its star on a friend's list",
    {...list, isMyWardrobeView: false, username: 'ada', product: {...shop, created_by: {username: 'ada'}}},
    {star: {isFilled: true}},
  ],
  [
    "somebody else's has none",
    {...list, isMyWardrobeView: false, username: 'ada', product: {...shop, created_by: {username: 'gia'}}},
    {},
  ],
])('%s', (_, tile, expected) => {
  const shown = Object.entries(cornerControls<GridProduct>({product: item, ...tile})).filter(([, control]) => control)
  expect(Object.fromEntries(shown)).toEqual(expected)
})
