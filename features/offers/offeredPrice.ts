/** What the field makes of the text that was typed as an offer. */
export const typedOffer = (text: string) => text.trim().replaceAll('-', '').replaceAll(',', '.')

/** The price to send, with two decimals; nothing while the text isn't a price. */
export const offeredPrice = (text: string) => {
  const value = /^(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : 0
  return value > 0 ? value.toFixed(2) : undefined
}
