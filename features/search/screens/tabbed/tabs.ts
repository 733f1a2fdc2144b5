/** In the order of their bar. */
export const tabs = [
  {id: 4, key: 'BROWSE', title: 'Discover'},
  {id: 0, key: 'USERS', title: 'Users'},
  {id: 1, key: 'WARDROBES', title: 'Wardrobes'},
  {id: 2, key: 'WISHLISTS', title: 'Wishlists'},
  {id: 3, key: 'OUTFITS', title: 'Outfits'},
] as const

export type TabKey = (typeof tabs)[number]['key']
