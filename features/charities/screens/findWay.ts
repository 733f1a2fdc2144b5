/** A way of giving as one screen tells the next: by the title of a tile, or by a code. */
export type Way = {selectedDonationType?: string; entitlement?: string | null}

/** The first row with that title or that code. */
export const findWay = <Row extends {title: string; code: string}>(rows: readonly Row[], way: Way = {}) =>
  rows.find(({title, code}) => title === way.selectedDonationType || code === way.entitlement)
