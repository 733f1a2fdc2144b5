import type {CountryCode} from 'libphonenumber-js/min'

type Phones = typeof import('libphonenumber-js/min')

let loaded: Phones | undefined

/** The numbering plans of all countries are big: they load when the first phone field or phone rule is made. */
export const loadPhones = async () => (loaded ??= await import('libphonenumber-js/min'))

/** The plans, if they are here already. */
export const loadedPhones = () => loaded

/** Fields start with one of these, so they are known before the plans are. */
const callingCodes: Partial<Record<CountryCode, string>> = {GB: '44', US: '1'}
export const callingCode = (country: CountryCode) => loaded?.getCountryCallingCode(country) ?? callingCodes[country]

/** What somebody typed in a field of this country as the whole number; nothing while there are no digits. */
export const wholeNumber = (typed: string, country: CountryCode) => {
  const digits = typed.replace(/\D/g, '')
  if (!digits) return ''
  if (typed.trim().startsWith('+')) return `+${digits}`
  // A valid number may also begin with a zero or with the calling code itself; neither is doubled.
  const number = loaded?.parsePhoneNumberFromString(typed, country)
  if (number?.isValid()) return number.number
  if (!loaded) return `+${callingCode(country)}${digits}`
  const unfinished = new loaded.AsYouType(country)
  unfinished.input(typed)
  return unfinished.getNumberValue() ?? ''
}

/** Country and own digits of a whole number; nothing when it is none. Its plus sign may be missing. */
export const readNumber = ({parsePhoneNumberFromString}: Phones, stored: string) => {
  const number = parsePhoneNumberFromString(`+${stored.replace(/\D/g, '')}`)
  if (!number?.isValid()) return undefined
  // The plans don't tell Britain from the islands that share its code.
  const country = number.countryCallingCode === callingCodes.GB ? 'GB' : number.country
  return country && {country, digits: String(number.nationalNumber)}
}
