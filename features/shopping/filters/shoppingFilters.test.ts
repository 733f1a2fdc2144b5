import type {ShoppingFilters} from '@/api/records/shopping'
import {formatFilters, searchPhraseFilters} from './queries'
import {
  chipsOf,
  choose,
  chooseCategory,
  clear,
  isActive,
  noFilters,
  valuesOf,
  without,
  withPhrase,
} from './shoppingFilters'

const none = noFilters.marketplace
const brand = (filters: ShoppingFilters, id: number | string, name: string) => choose(filters, 'brands', id, name)
const two = brand(brand(none, 12, 'Ama'), 40, 'Bo')
const saved: ShoppingFilters = {...none, filter_alert_id: {values: [7]}}

test.each<[string, ShoppingFilters, object]>([
  ['nothing is chosen', none, {brands: 'all', phrase: '', filter_alert_id: '', favorites: 0, price_from: 'all'}],
  ['two brands', two, {brands: '12,40', brandNames: 'Ama,Bo'}],
  ['a brand is taken out, by a link that brings texts', brand(two, '12', 'Ama'), {brands: '40', brandNames: 'Bo'}],
  [
    'one kind of offer takes the place of the other',
    choose(choose(none, 'type', 'swap'), 'type', 'resell'),
    {type: 'resell'},
  ],
  ['a price is cleared', clear(choose(none, 'price_from', '5'), 'price_from'), {price_from: 'all'}],
  ['a search that was kept', saved, {filter_alert_id: '7'}],
  ['what was kept is changed', brand(saved, 12, 'Ama'), {filter_alert_id: '', brands: '12'}],
  ['other words are looked for', withPhrase(saved, 'coat'), {filter_alert_id: '', phrase: 'coat'}],
  ['likes alone, and then all again', choose(choose(none, 'favorites', 1), 'favorites', 0), {favorites: '0'}],
  ['an entry is missing', {phrase: 'coat'}, {phrase: 'coat', brands: 'all', colorNames: 'all'}],
])('the marketplace is asked for what is chosen: %s', (_, filters, query) =>
  expect(formatFilters(filters)).toMatchObject(query),
)

test('the feed is asked by a text that keeps names whole', () => {
  expect(searchPhraseFilters(noFilters.shopping)).toBe(
    'brand_id=all&brandNames=all&gender_id=all&color_id=all&colorNames=all&price_from=all&price_to=all&sort_by=all' +
      '&admin_post_id=&filter_alert_id=&favorites=0&twoColGrid=0',
  )
  expect(searchPhraseFilters(brand(brand(noFilters.shopping, 74, 'D&K'), 1, 'Bo'))).toContain(
    'brand_id=74,1&brandNames=D%26K,Bo&',
  )
})

test.each<[string, ShoppingFilters, boolean]>([
  ['nothing', none, false],
  ['a phrase', {...none, phrase: 'coat'}, false],
  ['gender and seller', choose(choose(none, 'gender', 155), 'seller', 3), false],
  ['likes that were switched off', choose(none, 'favorites', 0), true],
  ['a brand', two, true],
])('%s counts as a filter: %s', (_, filters, expected) => expect(isActive(filters)).toBe(expected))

test('sizes stay while the category is measured in the same way', () => {
  const clothes = {target_type: 'Sizes', type: 'clothes'}
  const coats = chooseCategory(none, {id: 1, path: 'Women > Coats'}, clothes)
  const sized = choose(coats, 'sizes_clothing', 3, 'M')
  const next = (type: string) => chooseCategory(sized, {id: 2, path: 'x'}, {target_type: 'sizes', type}, clothes)
  expect(valuesOf(next('clothes'), 'sizes_clothing')).toEqual(['3'])
  expect(valuesOf(next('footwear'), 'sizes_clothing')).toEqual([])
})

test('each chosen value shows, and goes by itself', () => {
  const filters = choose(two, 'price_to', '50', '50')
  expect(chipsOf(filters).map(({label}) => label)).toEqual(['Ama', 'Bo', 'To £50'])
  const [ama, , price] = chipsOf(filters)
  expect(chipsOf(without(without(filters, price!), ama!)).map(({label}) => label)).toEqual(['Bo'])
})
