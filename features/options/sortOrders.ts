/** The orders in which lists of things can be shown. */
export const sortOrders = [
  {id: 'newest', value: 'Newest'},
  {id: 'price_asc', value: 'Price: Low to High'},
  {id: 'price_desc', value: 'Price: High to Low'},
]
