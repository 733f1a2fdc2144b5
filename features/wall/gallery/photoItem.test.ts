import type {ContentBlock} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
import {api} from '@/api/table'
import {tapTarget} from '../card/tapTarget'
import {wishlistTarget} from '../card/wishlistTarget'
import {loadMoreRoute} from './loadMoreRoute'
import {photoItem, picturesOf} from './photoItem'

const url = 'https://shop.example.test/9'
const link = {screen: 'MainScreen', params: {tab: 'new'}}
const product: ListedItem = {id: 9, type: 'FEED_ITEM', url, likes: 2}
const item: ListedItem = {id: 7, type: 'ITEM', likes: 3, like: true}
const picture: ListedItem = {id: 1, img: '/a.svg', likes: 4}
const block = {meta_data: {block_id: 31, like: true, stats: {likes: 12, comments: 5}}} satisfies ContentBlock
const post = {...block, static_data: {id: 4, type: 'admin_posts', img: '/a.svg'}} satisfies ContentBlock
const banner = {meta_data: {block_id: 32, block_type_name: 'BANNER'}} satisfies ContentBlock

test.each([
  ['a product is liked by itself', product, block, {id: 9, kind: 'feed_items', likes: 2}],
  ['so is an item', item, post, {id: 7, kind: 'items', likes: 3, like: true}],
  [
    'another picture stands for its block',
    picture,
    block,
    {id: 31, kind: 'blocks', likes: 12, comments: 5, like: true},
  ],
  ["or for its editor's post", picture, post, {id: 4, kind: 'admin_posts', likes: 12}],
  ['without a block nothing is there to like', picture, undefined, {id: 1, kind: undefined}],
])('%s', (_, one, around, card) => expect(photoItem(one, around)).toMatchObject(card))

test.each([
  ['a page of a shop comes before a screen', {...product, link}, block, {url}],
  ['an outside link opens as a page', {...picture, link: {path: url}}, {static_data: {link_type: 'EXTERNAL'}}, {url}],
  ['a link opens its screen', {...picture, link}, banner, link],
  ['an item has its own page', item, block, {isThing: true}],
  ['a banner without a link leads nowhere', picture, banner, {isThing: false}],
  ["nor does an editor's post", picture, post, {isThing: false}],
] as [string, ListedItem, ContentBlock, object][])('a tap: %s', (_, one, around, target) =>
  expect(tapTarget(photoItem(one, around))).toEqual(target),
)

test.each([
  ['an item', item, block, {type: 'items', id: 7}],
  ['a product, by its address', product, block, {type: 'feed_products', id: url}],
  ['what is advertised', {...picture, url}, {meta_data: {sponsored: true}}, {type: 'feed_products', id: url}],
  ['no banner', picture, banner, undefined],
] as [string, ListedItem, ContentBlock, object | undefined][])('a wishlist takes %s', (_, one, around, target) =>
  expect(wishlistTarget(photoItem(one, around))).toEqual(target),
)

test.each([
  ['by the name of the block', {guideBlockName: 'NEW_HOME_SHOPPING', first: item}, api.getNewHomeShoppingMore],
  ['by its page', {guideBlockName: 'NEW_HOME_TRENDING_MARKETPLACE'}, api.getNewHomeTrendingMarketplace(2)],
  ['by the first product', {guideBlockName: 'RECOMMENDATIONS_NEW_GUIDE', first: product}, api.loadMoreFeatureItems(1)],
  ['by the owner of the first item', {first: {...item, owner: {id: 5}}}, api.loadMoreUserItems(5)],
  ['from nowhere', {guideBlockName: 'recommendations', first: picture}, undefined],
])('the next cards come %s', (_, place, address) => expect(loadMoreRoute({page: 2, ...place})).toBe(address))

test('a block shows its pictures, or the one thing that it is about', () => {
  expect(picturesOf({items: [picture, product]})).toEqual([picture])
  expect(picturesOf({data: product})).toEqual([product])
  expect(picturesOf(post)).toEqual([post.static_data])
})
