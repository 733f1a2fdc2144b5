import type {SocialAuthor, SocialFeedItem} from '@/api/records/social-feed'
import {wayToAuthor, wayToItem} from './ways'

const gia = {id: 7, type: 'VESK', username: 'gia'}

test.each<[string, SocialAuthor | undefined, object | undefined]>([
  ['a member', gia, {screen: 'UserProfileScreen', params: {username: 'gia'}}],
  [
    'an account of another network',
    {id: 4001, type: 'SOCIAL', username: 'stylefeed', following: true},
    {screen: 'SocialProfileScreen', params: {userId: 4001, username: 'stylefeed', following: true}},
  ],
  ['somebody without a page', {id: 9, username: 'eve'}, undefined],
  ['nobody', undefined, undefined],
])('the way to %s', (_, user, way) => expect(wayToAuthor({user})).toEqual(way))

const url = 'https://shop.example.test/9'
const inside = {screen: 'ProductDetailsScreen', params: {productId: 9}}
const shop = {screen: 'ExternalProductCartScreen', params: {selectedItem: {url}}}

test.each<[string, Partial<SocialFeedItem>, object | undefined]>([
  [
    "a post on a member's wall",
    {type: 'SOCIAL_POST', sub_type: 'USER', url},
    {screen: 'UserProfileScreen', params: {username: 'gia', postId: 5, tab: 'POSTS'}},
  ],
  ['any other post', {type: 'SOCIAL_POST', url}, shop],
  ['what a shop sells', {type: 'FEED_ITEM', link_type: 'EXTERNAL', link: {path: url}}, shop],
  ['a thing in the app', {type: 'ITEM', link_type: 'INSIDE', link: inside}, inside],
  ['a thing without a link', {type: 'ITEM'}, undefined],
])('the way to %s', (_, item, way) => {
  const found = wayToItem({id: 5, ...item}, {user: gia})
  if (way) expect(found).toMatchObject(way)
  else expect(found).toBeUndefined()
})
