import {linkOf, sentDetails} from './sentDetails'

test.each([
  ['example.com', 'http://example.com'],
  ['  example.com/me ', 'http://example.com/me'],
  ['https://example.com', 'https://example.com'],
  ['mailto:x', 'mailto:x'],
  ['localhost:3000', 'http://localhost:3000'],
  ['/about', '/about'],
  ['../about', '../about'],
  ['', ''],
])('the link "%s" is sent as "%s"', (typed, sent) => expect(linkOf(typed)).toBe(sent))

test.each([
  [
    'what nobody has filled stays out',
    {username: 'vic', name: 'Vic', date_of_birth: null, website: null},
    true,
    {username: 'vic', name: 'Vic'},
  ],
  [
    'what was emptied is sent empty',
    {username: 'uma', description: '', website: ''},
    true,
    {username: 'uma', description: '', website: ''},
  ],
  [
    'the settings name the profile otherwise, and its person',
    {
      username: 'uma',
      name: 'Uma',
      firstname: 'U',
      lastname: null,
      gender: {id: 155},
      date_of_birth: '1990-05-04T00:00',
    },
    false,
    {username: 'uma', profile_name: 'Uma', firstname: 'U', gender_id: 155, date_of_birth: '1990-05-04'},
  ],
])('%s', (_, details, isPage, sent) => expect(sentDetails(details, isPage)).toEqual(sent))
