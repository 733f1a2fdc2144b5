import type {CheckoutCarrier, FormRow} from '@/api/records/checkout'
import type {WardrobeItem} from '@/api/records/wardrobe'
import {faultsOf} from './faults'
import {handleSetInitialState, type ItemForm, type Purpose} from './formValues'
import {handleDeliverySelect, tickDelivery} from './listing/delivery'
import {withTags} from './pictures/withTags'
import {formatProductToSave, listingFields, refusalOf, updateBody} from './save/record'
import {tapTile} from './tiles/tapTile'

const asks = (name: string, values: Record<string, string>): FormRow => ({type: 'select', name, values})
const method = (id: number, ...sender_form: FormRow[]): CheckoutCarrier => ({
  id,
  name: `Way ${id}`,
  price: 3,
  currency: 'GBP',
  sender_form,
})
const home = method(1, asks('weight', {1: '1 kg', 2: '2 kg'}), asks('packages_qty', {1: 'One'}))
const inPerson = method(3)
const dictionaries = {
  currencies: [
    {id: 1, code: 'GBP'},
    {id: 3, code: 'EUR'},
  ],
  productStates: [{id: 4, value: 'good'}],
  colors: [
    {id: 1, value: 'Black'},
    {id: 2, value: 'White'},
  ],
  deliveryMethods: [home, inPerson],
}
const shirt: WardrobeItem = {
  id: 7,
  name: 'Shirt',
  description: 'White.',
  price: 50,
  original_currency: 'GBP',
  actual_price: 20,
  actual_currency: 'EUR',
  brand: {id: 70, name: 'Adira'},
  category: {id: 301, path: 'Women > Tops > Shirts'},
  features: {color: {value: 'White'}, size: {id: 3, value: 'M'}, state: {value: 'good'}},
  images: [{id: 7, url: '/a.jpg'}, {url: '/b.jpg'}],
  statuses: {resell: 1, swap: 0},
  carriers: [{id: 2, form: {package_size: 'M'}}],
}
const open = (item?: Partial<WardrobeItem>, purpose: Purpose = {}) =>
  handleSetInitialState(item && {...shirt, ...item}, purpose, dictionaries)

test.each<[string, Partial<WardrobeItem> | undefined, Purpose, Partial<ItemForm>]>([
  ['a new item costs pounds', undefined, {}, {currency: 1, color: '', resellChecked: false, delivery: []}],
  [
    'what is asked for an item is not what it cost',
    {},
    {},
    {price: '20', costPrice: '50', currency: 3, color: 2, brand: 'Adira', productState: 4, size: 3},
  ],
  ['an item without a colour is black', {features: {}}, {}, {color: 1, productState: '', size: ''}],
  [
    'a colour and a size that no list has stay',
    {features: {color: {value: 'Teal'}, size: {value: 'Petite'}}},
    {},
    {color: 'Teal', size: 'Petite'},
  ],
  ['what is sold is not offered again', {sold: 1}, {action: 'swap'}, {resellChecked: false, swapChecked: false}],
  ['nothing asked and nothing paid leave both empty', {price: 0, actual_price: 0}, {}, {price: '', costPrice: ''}],
  [
    "the item's own delivery takes the place of the first one",
    {},
    {action: 'resell'},
    {delivery: [{id: 2, value: 'M', name: 'package_size'}]},
  ],
  [
    'whoever comes to sell has the first way of delivery',
    {statuses: {}, carriers: []},
    {action: 'resell'},
    {resellChecked: true, delivery: [{id: 1, value: '1', name: 'weight'}]},
  ],
  [
    'a charity that was chosen before wins over that of the item',
    {charity: {id: 3}},
    {charityId: 4},
    {isResellForCharity: true, charity: 4},
  ],
  [
    'so does a school',
    {school: {id: 5}},
    {action: 'swap with school community', schoolId: 6},
    {isSwapForSchool: true, school: 6},
  ],
  [
    'a sale for a charity that has ended does not begin again',
    {charity: {id: 3}, statuses: {resell: 0, swap: 0}},
    {},
    {isResellForCharity: false, resellChecked: false},
  ],
  [
    'a school supports what the item is offered for',
    {school: {id: 5}, statuses: {swap: 1}},
    {},
    {isSwapForSchool: true, isResellForSchool: false, school: 5},
  ],
])('%s', (_, item, purpose, expected) => {
  expect(open(item, purpose)).toMatchObject(expected)
})

const complete = open({})
test.each<[string, Partial<ItemForm>, string[]]>([
  ['a complete offer', {}, []],
  [
    'an offer without half of it',
    {description: ' ', size: '', price: '0', delivery: [null]},
    ['description', 'size', 'price', 'delivery'],
  ],
  ['an item for its owner alone', {resellChecked: false, category: '', price: '', delivery: []}, []],
  ['a purchase price that is no number', {costPrice: '1e3'}, ['costPrice']],
  ['an old item without a condition', {resellChecked: false, productState: ''}, ['productState']],
  ['a new one that only has no name', {...open(), name: ''}, ['name']],
  ['a charity that was only ticked', {resellChecked: false, isResellForCharity: true, price: ''}, ['charity', 'price']],
])('%s lacks what it should', (_, changes, faults) => {
  expect(faultsOf({...complete, ...changes}, true)).toEqual(faults)
})

test('a record goes back as it came, and an offer keeps the gaps of its deliveries', () => {
  const record = formatProductToSave({...complete, price: '12,5', swapChecked: true}, dictionaries)
  expect(updateBody({...record, size: ''}, {...shirt, statuses: {resell: 0}})).toMatchObject({
    actual_price: '12.50',
    price: '50.00',
    actual_currency: 'EUR',
    features: {color: 2, size: 'Universal'},
    images: [7, '/b.jpg'],
    brand: {type: 'string', value: 'Adira'},
  })
  const delivery = [null, {id: 1, value: '2', name: 'weight'}, {id: 3}]
  const fields = listingFields({...record, brand: 70, selectedDeliveryMethodIds: delivery})
  expect(Object.entries(fields).slice(0, 2)).toEqual([
    ['statuses', '[resell,swap]'],
    ['statuses[]', ['resell', 'swap']],
  ])
  expect(Object.entries(fields).filter(([name]) => /carriers|type/.test(name))).toEqual([
    ['brand[type]', 'int'],
    ['carriers[1][id]', 1],
    ['carriers[1][form][weight]', '2'],
    ['carriers[2][id]', 3],
  ])
  expect(refusalOf({...record, files: [], name: ''}, true)).toBe('Photos are required')
  expect(refusalOf({...record, state: ''}, false)).toBe('All fields are required')
})

test.each<[string, Partial<ItemForm>, object]>([
  ['a charity', {isResellForCharity: true}, {charity_id: 3, school_id: ''}],
  ['a school, by a sale', {isResellForSchool: true}, {charity_id: '', school_id: 5}],
  ['a school, by a swap', {isSwapForSchool: true}, {charity_id: '', school_id: 5, swapChecked: true}],
  ['nobody, whoever was chosen before', {}, {charity_id: '', school_id: ''}],
])('an offer supports %s', (_, marks, expected) => {
  expect(formatProductToSave({...complete, charity: 3, school: 5, ...marks}, dictionaries)).toMatchObject(expected)
})

test('a value of delivery is taken back by a second tap; a tap on its method chooses the first again', () => {
  const small = handleDeliverySelect([], 1, '2', 'weight')
  expect(handleDeliverySelect(small, 1, '2', 'weight')).toEqual([null])
  expect(tickDelivery(small, home)).toEqual([{id: 1, value: '1', name: 'weight'}])
  const collected = tickDelivery([null], inPerson)
  expect(collected).toEqual([null, {id: 3}])
  expect(tickDelivery(collected, inPerson)).toEqual([null])
})

test.each([
  ['resell and swap go together', ['Resell', 'Swap'], 'Resell Swap'],
  ['an upcycle stands alone', ['Resell', 'Swap', 'Upcycle'], 'Upcycle'],
  ['and gives way', ['Upcycle', 'Resell'], 'Resell'],
  ['a second tap takes one away', ['Resell', 'Swap', 'Resell'], 'Swap'],
  ['what was on before gives way, too', ['Swap'], 'Swap', ['Resell']],
])('%s', (_, taps, expected, before: string[] = []) => {
  const names = ['Resell', 'Swap', 'Upcycle']
  let marked: string[] = []
  let on = before
  for (const name of taps) {
    const next = tapTile(names, marked, {name, isOn: !on.includes(name)})
    marked = next.marked
    on = names.filter(one => next.changes.find(change => change.name === one)?.isOn ?? on.includes(one))
  }
  expect(on.join(' ')).toBe(expected)
})

test('a photo fills what is empty or was suggested, never what somebody typed', () => {
  const tags = {name: 'Dress', description: 'Light.', colors: [{value: 'Blue'}]}
  const form = {...open(), name: 'Mine', description: 'Dark.'}
  expect(withTags(form, tags, {description: 'Dark.'})).toEqual({
    description: 'Light.',
    color: 'Blue',
  })
})
