const events = new Map([
  ['NEW_HOME_SHOPPING', 'open_shopping'],
  ['NEW_HOME_MARKETPLACE', 'open_marketplace'],
  ['NEW_HOME_KESTROW', 'open_upcycle'],
])

/** What analytics calls a tap that opens what a block is about. */
export const blockEvent = (blockTypeName = '') => events.get(blockTypeName) ?? 'dashboard_category'
