import {swapFields} from './swapFields'

test('the label of a swap is asked for with each row under its own name', () => {
  const values = {email: 'a@b.test', phone: '44', point_id: 7, weight: '2', consent_email: true, other: 'x'}
  expect(swapFields([1, 2, 3], {carrierId: 5, address: {id: 6}, point: {id: 7}}, values)).toEqual({
    carrier_id: 5,
    'requests_ids[]': [1, 2, 3],
    worth: '0',
    address_id: 6,
    'receiver_form[point_id]': [7, 7],
    receiver: 'a@b.test',
    'receiver_form[email]': 'a@b.test',
    'receiver_form[phone]': '44',
    'sender_form[weight]': '2',
  })
})
