import {
  chipsOf,
  clearFilter,
  defaultFilters,
  removeChip,
  setFilter,
  toggleFilter,
  type BrowseFilter,
} from './browseFilters'

const women = {id: 155, value: 'Women'}
const start = defaultFilters(women)
const brand = (filters: BrowseFilter[], id: number, name: string) => toggleFilter(filters, 'brandId', id, name)
const shown = (filters: BrowseFilter[], name: BrowseFilter['name']) => {
  const {value, displayValue} = filters.find(one => one.name === name)!
  return [String(value), displayValue]
}

test('a brand is filtered by, with the gender of the member and nothing else', () => {
  const filters = defaultFilters(women, {id: 7, name: 'Ama'})
  expect(filters.map(({id}) => id)).toEqual([1, 6, 2, 3, 4, 5, 7, 8])
  expect(filters.filter(({value}) => value)).toEqual([
    expect.objectContaining({name: 'gender', value: 155, displayValue: 'Women'}),
    expect.objectContaining({name: 'brandId', value: 7, displayValue: 'Ama'}),
  ])
})

test.each<[string, BrowseFilter[], BrowseFilter['name'], string[]]>([
  [
    'a brand whose number begins another one is added',
    brand(brand(start, 12, 'Bo'), 1, 'Ama'),
    'brandId',
    ['12,1', 'Bo,Ama'],
  ],
  [
    'a brand goes and leaves the other',
    brand(defaultFilters(women, {id: 12, name: 'Bo'}), 12, 'Bo'),
    'brandId',
    ['', ''],
  ],
  [
    'the word "empty" gives way',
    brand(setFilter(start, 'brandId', 'empty', 'empty'), 1, 'Ama'),
    'brandId',
    ['1', 'Ama'],
  ],
  [
    'a cleared gender is the own one',
    clearFilter(toggleFilter(start, 'gender', 156, 'Men'), 'gender', women),
    'gender',
    ['155', 'Women'],
  ],
  [
    'a cleared colour is none',
    clearFilter(toggleFilter(start, 'color_id', 3, 'Red'), 'color_id', women),
    'color_id',
    ['', ''],
  ],
])('%s', (_, filters, name, expected) => expect(shown(filters, name)).toEqual(expected))

test('each chosen value has its own chip, and goes with it', () => {
  let filters = brand(brand(brand(start, 1, 'Ama'), 2, 'Bo'), 3, 'Cara')
  filters = setFilter(filters, 'sort_by', 'price_asc', 'Price, low to high')
  const chips = chipsOf(filters)
  expect(chips.map(({label}) => label)).toEqual(['Price, low to high', 'Ama', 'Bo', 'Cara'])
  filters = removeChip(removeChip(filters, chips[2]!), chips[0]!)
  expect(shown(filters, 'brandId')).toEqual(['1,3', 'Ama,Cara'])
  expect(shown(filters, 'sort_by')).toEqual(['', ''])
  expect(chipsOf(start)).toEqual([])
})
