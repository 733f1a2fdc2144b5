/** All things in their order, so many to a page. */
export const inPages = <T>(all: readonly T[], perPage: number) =>
  Array.from({length: Math.ceil(all.length / perPage)}, (_, page) => all.slice(page * perPage, (page + 1) * perPage))
