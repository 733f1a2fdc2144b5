import type {SocialEntry, SocialFeedPage} from '@/api/records/social-feed'
import {productsOf, rowsOf} from './feed'

test.each([
  ['likes have their pages', true, 10, 3, 3],
  ['likes without a total have one', true, 10, 0, 1],
  ['the feed goes on after any page', false, 1, 1, Infinity],
  ['the feed ends with an empty page', false, 0, 9, 0],
])('%s', (_, isLiked, rows, total_pages, expected) => {
  const answer = {blocks: Array(rows).fill({id: 1}), debug: {pagination: {total_pages}}} as SocialFeedPage
  expect(rowsOf(isLiked, answer).info.total_pages).toBe(expected)
})

const post = {id: 5, video_id: 71, images: [{id: 9, url: '/coat.svg'}]}
test.each([
  ['a video with products', {shopping: true}, {id: 71, type: 'video'}],
  ['a picture with products', {images: [{shopping: true}]}, {id: 9, type: 'image'}],
  ['nothing to buy', {images: [{shopping: false}]}, undefined],
  ['a block', {target_type: 'BLOCK', shopping: true}, undefined],
])('%s', (_, entry, found) =>
  expect(productsOf({id: 1, target_type: 'SOCIAL_POST', target: post, ...entry} as SocialEntry)).toEqual(found),
)
