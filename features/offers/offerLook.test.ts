import type {PreSellOffer} from '@/api/records/offers'
import {offerLook} from './offerLook'

const [seller, other] = ['noa', 'ada']

test.each([
  ['the seller answers', seller, other, 'PENDING', undefined, 'isForMe canAnswer'],
  ['its maker waits', other, other, 'PENDING', undefined, ''],
  ['nobody answers their own', seller, seller, 'PENDING', undefined, ''],
  ['its maker buys what was accepted', other, other, 'ACCEPTED', undefined, 'canBuy'],
  ['so does who was offered it', other, seller, 'ACCEPTED', undefined, 'isDeal canBuy'],
  ['the seller waits for the order', seller, other, 'ACCEPTED', undefined, 'isForMe'],
  ['which both then see', seller, seller, 'ACCEPTED', 7, 'isDeal hasOrder'],
  ['and nobody buys twice', other, other, 'ACCEPTED', 7, 'hasOrder'],
  ['what was declined is struck through', other, seller, 'DECLINED', undefined, 'isStruck'],
  ['what was taken back, too', other, other, 'CANCELED', undefined, 'isStruck'],
  ['for the other side it is the price alone', seller, seller, 'BLOCKED', undefined, 'isDeal isStruck'],
] as [string, string, string, PreSellOffer['status'], number | undefined, string][])(
  '%s',
  (_, me, author, status, order_number, shown) => {
    const look = offerLook({status, order_number}, {me, seller, author})
    const names = Object.entries(look).flatMap(([name, is]) => (is ? [name] : []))
    expect(names.join(' ')).toBe(shown)
  },
)
