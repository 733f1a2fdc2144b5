import type {PublicProfile} from '@/api/records/people'
import {firstTab} from './firstTab'

const member: PublicProfile = {id: 1, username: 'mona', role: 'CUSTOMER'}
const charity: PublicProfile = {id: 2, username: 'harbourtrust', role: 'CHARITY', MICRO_DONATIONS: true}

test.each([
  ['the first tab', member, {}, 'wardrobe'],
  ['the one that is asked for', member, {wishlistDefaultTab: true}, 'wishlist'],
  ['the posts where one of them is shared', charity, {postId: 7, donateDefaultTab: true}, 'wall'],
  ['the ways of giving', charity, {donateDefaultTab: true}, 'donate'],
  ['the first tab where the account lacks the other', charity, {wishlistDefaultTab: true}, 'offers'],
])('a profile opens on %s', (_, profile, params, tab) => expect(firstTab(profile, params)).toBe(tab))
