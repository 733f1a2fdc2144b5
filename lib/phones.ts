type Phones = typeof import('libphonenumber-js/min')

let loaded: Phones | undefined

/** The numbering plans of all countries are big: they load when the first phone field or phone rule is made. */
export const loadPhones = async () => (loaded ??= await import('libphonenumber-js/min'))

/** The plans, if they are here already. */
export const loadedPhones = () => loaded
