import {importOrder} from './importOrder'

const now = '2024-05-01T09:30:00.000Z'
beforeAll(() => void jest.useFakeTimers({now: new Date(now)}))
afterAll(() => void jest.useRealTimers())

test("a shop's order goes whole, under its own number, time and currency", () => {
  const bought = {order_number: 'A-1', buy_at: '2024-01-02', original_currency: 'EUR', currency: 'GBP', brand: 'Ama'}
  const {order} = importOrder(
    [
      {...bought, id: 1},
      {id: 2, brand: 'Bo', currency: 'USD'},
    ],
    9,
  )
  expect(order).toMatchObject({id: 9, number: 'A-1', buy_at: '2024-01-02', currency: 'EUR'})
  expect(order.products).toMatchObject([
    {id: 1, currency: 'EUR', brand: {type: 'string', value: 'Ama'}},
    {id: 2, currency: 'USD', brand: {type: 'string', value: 'Bo'}},
  ])
})

test('of items entered by hand the last one goes, complete', () => {
  expect(importOrder([{name: 'Scarf'}, {name: 'Coat', brand: 12, files: [5]}])).toEqual({
    order: {
      id: null,
      number: 'custom',
      buy_at: now,
      currency: '',
      products: [
        {
          id: null,
          name: 'Coat',
          price: '',
          final_price: '',
          description: '',
          currency: '',
          ean: '',
          sku: '',
          brand: {type: 'int', value: 12},
          category: '',
          features: {color: '', size: ''},
          state_id: '',
          images: [5],
          files: [5],
          siblings: {},
          type: '',
          gender: '',
        },
      ],
    },
  })
})

test.each([
  [{price: 0}, ''],
  [{price: ''}, ''],
  [{price: '12.50'}, 12.5],
  [{price: '12,50'}, 12],
  [{price: 10, costPrice: 7.5}, 7.5],
  [{price: 10, costPrice: 0}, 10],
  [{price: 'free'}, null],
])('the price of %j travels as %j', (product, price) => {
  const sent = JSON.parse(JSON.stringify(importOrder([product])))
  expect(sent.order.products[0].price).toBe(price)
})
