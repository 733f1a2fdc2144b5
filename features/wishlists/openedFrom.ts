const screens = new Map([
  ['SHOPPING', 'ShoppingScreen'],
  ['ECOSIA', 'ShoppingScreen'],
  ['MARKETPLACE', 'MarketplaceScreen'],
])

/** The screen that an event names, where a sheet stands above a shop: the one that the shop was opened from. */
export const openedFrom = (sessionActionView?: string) => {
  const routerScreenName = screens.get(sessionActionView ?? '')
  return routerScreenName ? {routerScreenName} : {}
}
