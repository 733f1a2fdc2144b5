/** What a list inside a scrolling page is drawn in. Phones measure its usual frame rightly. */
export const innerScroll = undefined
