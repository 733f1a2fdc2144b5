import type {PublicProfile} from '@/api/records/people'
import {namesOf} from './namesOf'

const long = 'a_very_long_user_name'
test.each<[string, Partial<PublicProfile>, boolean, ReturnType<typeof namesOf>]>([
  [
    'twelve letters of a name stay whole',
    {name: 'Twelve chars', username: long},
    false,
    {display: 'Twelve chars', handle: `@${long}`, isHandleBig: false},
  ],
  [
    'a longer one is cut',
    {name: 'Thirteen char', username: 'ada'},
    false,
    {display: 'Thirteen cha...', handle: '@ada', isHandleBig: false},
  ],
  [
    'without a name the user name is the title',
    {username: long},
    false,
    {display: undefined, handle: '@a_very_long_use...', isHandleBig: true},
  ],
  ['but not of oneself', {username: 'ben'}, true, {display: undefined, handle: '@ben', isHandleBig: false}],
  [
    'organisations have a short name',
    {role: 'CHARITY', name: 'Harbour Trust', short_name: 'Harbour'},
    false,
    {display: 'Harbour', handle: '@ada', isHandleBig: false},
  ],
  [
    'or else the long one',
    {role: 'RETAILER', name: 'Kestrow'},
    false,
    {display: 'Kestrow', handle: '@ada', isHandleBig: true},
  ],
])('%s', (_, fields, isOwn, names) => expect(namesOf({id: 1, username: 'ada', ...fields}, isOwn)).toEqual(names))
