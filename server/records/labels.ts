/** The shipping labels of a parcel or several. */
export const labelsOf = (id: number, count = 1) =>
  Array.from({length: count}, (_, at) => ({link: `/label/${id}-${at + 1}`}))
