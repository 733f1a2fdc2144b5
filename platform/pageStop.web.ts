/** For each page of a paging list: one swipe turns one page. */
export const pageStop: object = {scrollSnapAlign: 'start', scrollSnapStop: 'always'}
