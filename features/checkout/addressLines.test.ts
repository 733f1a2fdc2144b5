import {addressLines} from './addressLines'

const kay = {
  id: 1,
  first_name: 'Kay',
  last_name: 'Hartley',
  house_no: '14',
  flat_no: '2',
  street: 'Goodramgate',
  city: {name: 'York'},
  postcode: 'YO1 7HH',
}

test.each([
  ['all of it', {}, ['Kay Hartley', '14/2 Goodramgate', 'York, YO1 7HH']],
  ['no flat', {flat_no: ''}, ['Kay Hartley', '14 Goodramgate', 'York, YO1 7HH']],
  ['half a name is none', {last_name: undefined}, ['14/2 Goodramgate', 'York, YO1 7HH']],
  ['neither street nor town', {house_no: '', flat_no: '', street: '', city: undefined}, ['Kay Hartley']],
])('the lines of an address: %s', (_, change, lines) => expect(addressLines({...kay, ...change})).toEqual(lines))
