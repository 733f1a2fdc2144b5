import {ownAddress} from '@/api/ownAddress'
import {browseQuery} from './browseQuery'
import {defaultFilters, type BrowseFilter} from './filters/browseFilters'

const genders = [
  {id: 155, value: 'Women'},
  {id: 156, value: 'Men'},
]
const filters = (chosen: Partial<Record<BrowseFilter['name'], string>>) =>
  defaultFilters().map(one => ({...one, value: chosen[one.name] ?? one.value}))

test('a shopping list is asked for with every filter, and for all genders when none is chosen', () => {
  const question = {filters: filters({color_id: '3,5', price_to: '12.5', item_condition: 'good'}), phrase: 'coat'}
  const params = {per_page: 20, phrase: 'hat', feed: 'new'}
  const query = browseQuery({type: 'shopping', params}, 2, question, genders)
  expect(Object.entries(query)).toEqual(
    Object.entries({
      page: 2,
      per_page: 20,
      phrase_page: 2,
      phrase: 'coat',
      feed: 'new',
      color_id: '3,5',
      brandId: '',
      sort_by: '',
      category: '',
      type: 'good',
      gender_id: '155,156',
      price_from: '',
      price_to: '12.5',
    }),
  )
})

test('the marketplace gets one place for each filter, and neither gender nor prices', () => {
  const question = {filters: filters({gender: '155', color_id: '3,5', price_to: '12'}), phrase: '', sessionId: 's1'}
  const query = browseQuery({type: 'marketplace', params: {}}, 1, question, genders)
  expect(query).toMatchObject({session_id: 's1', phrase: '', color_id: ',,3,5,,,,,', brandId: ',,,,,,,'})
  expect(Object.keys(query)).not.toEqual(expect.arrayContaining(['gender_id']))
  expect(Object.keys(query)).not.toEqual(expect.arrayContaining(['price_to']))
})

test.each([
  ['/api/core/discover/items/new', 'https://api.example.test/api/core/discover/items/new'],
  ['https://api.example.test/new?a=b', 'https://api.example.test/new?a=b'],
  ['https://api.example.test.evil.test/new', undefined],
  ['//evil.test/new', undefined],
])('only the own server is asked for a list: %s', (endpoint, address) =>
  expect(ownAddress(endpoint, 'https://api.example.test/api/core')).toBe(address),
)
