import type {Brand} from '@/api/records/startup'
import {
  choicesFor,
  isComplete,
  newProfile,
  preferencesBody,
  profileBody,
  withBrand,
  withBrandMoved,
  withGender,
  withSize,
  type ProfileValues,
} from './profileValues'

const brand = (id: number): Brand => ({id, name: `Brand ${id}`})
const ada: ProfileValues = {
  ...newProfile,
  name: 'Ada',
  genderId: 155,
  sizes: [3, 23],
  brands: [brand(1), brand(2), brand(3)],
}
const ids = ({brands}: ProfileValues) => brands.map(({id}) => id)

test.each([
  ['women stand alone', 155, {genderId: 155}, 155],
  ['men stand alone', 156, {genderId: 156}, 156],
  ['a girl is one of the kids', 162, {genderId: 161, subGenderId: 162}, 162],
])('%s', (_, stored, choices, sent) => {
  expect(choicesFor(stored)).toEqual(choices)
  const values = {...ada, ...choices}
  expect(isComplete(values)).toBe(true)
  expect(profileBody(values).gender_id).toBe(sent)
  expect(preferencesBody(values).gender).toEqual([sent])
})

test.each<[string, Partial<ProfileValues>]>([
  ['needs a name', {name: ' '}],
  ['needs a gender', {genderId: undefined}],
  ['needs one of the kids', {genderId: 161}],
])('a profile %s', (_, change) => expect(isComplete({...ada, ...change})).toBe(false))

test('another gender takes sizes and brands with it, the same one nothing', () => {
  expect(withGender(ada, 156)).toMatchObject({genderId: 156, sizes: [], brands: []})
  expect(withGender(ada, 155)).toEqual(ada)
})

test('a size replaces the one of its own kind', () => {
  const shoes = [
    {id: 23, value: '38'},
    {id: 24, value: '39'},
  ]
  expect(withSize(ada, shoes, 24).sizes).toEqual([3, 24])
})

test('brands are chosen, taken out and put in order', () => {
  expect(ids(withBrand(ada, brand(9)))).toEqual([9, 1, 2, 3])
  expect(ids(withBrand(ada, brand(2)))).toEqual([1, 3])
  expect(preferencesBody(withBrandMoved(ada, 2, 0)).brands).toEqual([3, 1, 2])
})
