import type {SharedProduct} from '@/api/records/chats'
import {withSign} from '@/lib/price'

export type ShownPrice = {text: string; isReduced?: boolean; isOld?: boolean}

/** The prices on a product's card: the reduced one before the old one. */
export const shownPrices = ({price, sale_price, currency = 'GBP'}: SharedProduct): ShownPrice[] => {
  const [full, reduced] = [Number(price) || 0, Number(sale_price) || 0]
  const isReduced = reduced > 0 && reduced < full
  const shown: ShownPrice[] = []
  if (isReduced) shown.push({text: withSign(sale_price!, currency), isReduced})
  else if (reduced > 0 && !full) shown.push({text: withSign(sale_price!, currency)})
  if (full > 0) shown.push({text: withSign(price!, currency), isOld: isReduced})
  return shown
}
