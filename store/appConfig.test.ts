import type {AppConfigAnswer} from '@/api/records/startup'
import {getAppConfigFail, getAppConfigSuccess, getBrandsSuccess, getGendersSuccess, reducer} from './appConfig'

const configured = (answer: Partial<AppConfigAnswer>) =>
  reducer(undefined, getAppConfigSuccess({config: {}, ...answer}))

test.each([
  ['a number', 20, '20px'],
  ['a text', '12 points', '12px'],
  ['a fraction', 15.5, '15px'],
  ['a negative number', -10, '-10px'],
  ['zero', 0, 0],
  ['zero as a text', '0', '0'],
  ['a word', 'auto', 'auto'],
  ['nothing', undefined, undefined],
])('an offset that is %s', (_, yOffset, expected) => {
  expect(configured({config: {xOffset: 7, yOffset}})).toMatchObject({xOffset: '7px', yOffset: expected})
})

test.each([
  ['https://here/chrome-widget/1', true],
  ['https://here/Chrome-Widget', false],
  [null, false],
])('the widget is known by its address %s', (url, is_widget) => {
  expect(configured({url})).toMatchObject({is_widget})
})

test.each([
  [undefined, 'brands'],
  ['', 'brands'],
  ['marketplace', 'marketplaceFiltersBrands'],
  ['shopping', 'shoppingFiltersBrands'],
  ['another', undefined],
])('brands for the view "%s" change only their own list', (view, field) => {
  const page = {
    items: [{id: 1, name: 'Northline'}],
    info: {current_page: 1, page_count: 1, total_items: 1, total_pages: 1},
  }
  const before = reducer(undefined, {type: ''})
  expect(reducer(before, getBrandsSuccess(page, view))).toEqual(field ? {...before, [field]: page} : before)
})

test('a failure keeps the lists, and nothing of the request with its token', () => {
  const genders = [{id: 155, value: 'Women'}]
  const failed = {ok: false, status: 500, data: {message: 'No'}, config: {headers: {Authorization: 'Bearer secret'}}}
  const state = [getGendersSuccess(genders), getAppConfigFail(failed)].reduce(reducer, undefined)
  expect(state).toMatchObject({genders, error: {status: 500, data: {message: 'No'}}})
  expect(JSON.stringify(state)).not.toContain('secret')
})
