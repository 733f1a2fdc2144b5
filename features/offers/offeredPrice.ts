import {typedPrice} from '@/lib/price'

/** What the field makes of the text that was typed as an offer. */
export const typedOffer = (text: string) => text.trim().replaceAll('-', '')

/** The price to send, with two decimals; nothing while the text isn't a price. */
export const offeredPrice = (text: string) => typedPrice(text)?.toFixed(2)
