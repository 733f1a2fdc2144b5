import {commentPlace, likePlace} from './places'

test.each([
  [likePlace('FOR_YOU', 'socials_posts'), 'Social'],
  [likePlace('SHOPPING', 'items'), 'Shopping'],
  [likePlace('ITEM_CARD'), 'Public User Profile'],
  [likePlace('Boards'), 'Boards'],
  [commentPlace('FOR_YOU', 'SOCIAL_LIST'), 'Social'],
  [commentPlace('SOCIAL', 'PRODUCT_DETAILS'), 'Social'],
  [commentPlace('FOR_YOU', 'PRODUCT_DETAILS'), 'User Product Details'],
  [commentPlace('MARKETPLACE'), 'MARKETPLACE'],
])('the log knows %s', (place, expected) => expect(place).toBe(expected))
