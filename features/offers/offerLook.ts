import type {PreSellOffer} from '@/api/records/offers'

type People = {me?: string; seller?: string; author: string}

const over = ['CANCELED', 'DECLINED', 'BLOCKED']

/** What an offer shows to who looks at it, and what they can do with it. */
export const offerLook = ({status, order_number}: Pick<PreSellOffer, 'status' | 'order_number'>, people: People) => {
  const {me, seller, author} = people
  const isSeller = me === seller
  const isAnswered = status === 'ACCEPTED' || status === 'CANCELED' || status === 'BLOCKED'
  const isAccepted = status === 'ACCEPTED'
  return {
    /** The price alone, beside the item's own. */
    isDeal: isAnswered && isSeller === (me === author),
    isForMe: isSeller && me !== author,
    isStruck: over.includes(status),
    canBuy: isAccepted && !order_number && !isSeller,
    hasOrder: isAccepted && !!order_number,
    canAnswer: status === 'PENDING' && isSeller && me !== author,
  }
}
