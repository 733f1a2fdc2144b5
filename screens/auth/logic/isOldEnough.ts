import {formatISO, subYears} from 'date-fns'

/** Whether somebody born on this day, such as "2000-01-31", may have an account. */
export const isOldEnough = (born: string) => born <= formatISO(subYears(new Date(), 13), {representation: 'date'})
