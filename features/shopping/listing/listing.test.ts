import type {ContentBlock} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
import {noFilters} from '../filters/shoppingFilters'
import {feedRows, offersWithPosts, type Entry} from './feedRows'
import {offersQuery, type OffersQuestion} from './offerVariants'

const items = (count: number, from = 1): ListedItem[] => Array.from({length: count}, (_, at) => ({id: from + at}))
const post = (id: number): ContentBlock => ({id, meta_data: {block_id: id}, static_data: {id}})
const shape = (entries: readonly Entry[]) =>
  feedRows(entries)
    .map(row => row.products?.map(({id}) => id).join('+') ?? `post ${row.post?.id}`)
    .join(', ')

const both = {share_admin_post: post(901), admin_post: post(902)}
test.each([
  ['a long first page stands between both posts', 10, {...both}, 'post 901, 1+2, 3+4, 5+6, 7+8, 9+10, post 902'],
  ['with one post alone it stands by itself', 10, {admin_post: post(902)}, '1+2, 3+4, 5+6, 7+8, 9+10'],
  ['a short one has the shared post', 3, {...both}, 'post 901, 1+2, 3'],
  ['later pages end with a post', 10, {...both, current_page: 2}, '1+2, 3+4, 5+6, 7+8, 9+10, post 902'],
  ['nothing found is nothing', 0, {...both}, ''],
])('%s', (_, count, info, expected) => expect(shape(offersWithPosts({items: items(count), info}))).toBe(expected))

test('a line is filled before a post, and nothing shows twice', () => {
  expect(shape([...items(3), post(901), ...items(3, 3), post(901)])).toBe('1+2, 3+4, post 901, 5')
})

const filters = {
  ...noFilters.marketplace,
  phrase: 'coat',
  seller: {values: ['harbourtrust']},
  states: {values: ['good']},
}
test.each<[string, Partial<OffersQuestion>, object]>([
  ['everything', {adminPostId: 901}, {seller: 'harbourtrust', phrase: 'coat', states: 'good', admin_post_id: 901}],
  [
    'a charity, which is asked for as such',
    {isCharityProfile: true, isCharityMarketplace: true},
    {charity: 'harbourtrust', seller: undefined},
  ],
  [
    'a shop, whatever was worn',
    {isShopProfile: true, isLastAddedOffers: true},
    {shop: true, per_page: 10, states: 'new_with_tags,new_without_tags', phrase: undefined},
  ],
  ['a school', {isSchoolProfile: true, customSeller: 'northschool'}, {seller: '', school: 'northschool'}],
  [
    'what charities were given',
    {isCharityMarketplace: true, customPhrase: 'scarf', isLastAddedOffers: true},
    {charity: 'scarf', profile: true, per_page: 9},
  ],
  ['what schools were given', {isSchoolMarketplace: true}, {school: true, profile: true, brands: undefined}],
])('a listing asks for %s', (_, question, expected) => {
  const query = offersQuery(1, {filters, ...question})
  expect(query).toEqual(expect.objectContaining({page: 1}))
  for (const [name, value] of Object.entries(expected)) expect([name, query[name]]).toEqual([name, value])
})
