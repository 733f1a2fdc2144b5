import type {CountryCode} from 'libphonenumber-js/min'

import {loadedPhones, loadPhones} from '@/lib/phones'

/** One rule for a field's value. */
export type Validator = {type: string; val?: string | number}

export const VALIDATOR_REQUIRE = (): Validator => ({type: 'REQUIRE'})
export const VALIDATOR_MINLENGTH = (val: number): Validator => ({type: 'MINLENGTH', val})
export const VALIDATOR_MAXLENGTH = (val: number): Validator => ({type: 'MAXLENGTH', val})
export const VALIDATOR_LENGTH = (val: number): Validator => ({type: 'LENGTH', val})
export const VALIDATOR_MIN = (val: number): Validator => ({type: 'MIN', val})
export const VALIDATOR_MAX = (val: number): Validator => ({type: 'MAX', val})
export const VALIDATOR_GREATER_THAN_ZERO = (): Validator => ({type: 'VALIDATOR_TYPE_GREATER_THAN_ZERO'})
export const VALIDATOR_EMAIL = (): Validator => ({type: 'EMAIL'})
export const VALIDATOR_PHONE = (): Validator => {
  loadPhones().catch(console.warn)
  return {type: 'PHONE'}
}
export const VALIDATOR_CREDIT_CARD = (): Validator => ({type: 'CREADIT_CARD'})
export const VALIDATOR_CREDIT_CVV = (): Validator => ({type: 'VALIDATOR_CREDIT_CVV'})
export const VALIDATOR_CREDIT_EXPIRE = (): Validator => ({type: 'VALIDATOR_CREDIT_EXPIRE'})
export const VALIDATOR_REQUIRE_CHECKBOX = (): Validator => ({type: 'VALIDATOR_TYPE_REQUIRE_CHECKBOX'})
export const VALIDATOR_EQUAL = (val: string | number): Validator => ({type: 'EQUAL', val})
export const VALIDATOR_FILE = (): Validator => ({type: 'FILE'})

const isPhone = (text: string, prefix?: string, country?: string) => {
  const phones = loadedPhones()
  // Without the numbering plans, the length that all countries share decides.
  if (!phones) return /^\d{7,15}$/.test(text.replace(/[+\s()-]/g, ''))
  const code = country as CountryCode | undefined
  const begins = !!prefix && (text.startsWith(prefix) || prefix.startsWith(text))
  return (begins && phones.isPossiblePhoneNumber(text, code)) || phones.isValidPhoneNumber(text, code)
}

/** The last digit of a card number makes the sum of all, every second one doubled, a multiple of ten. */
const isCard = (text: string) => {
  const digits = text.replace(/[\s-]/g, '')
  const sum = [...digits].reverse().reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 ? 2 : 1)
    return total + (value > 9 ? value - 9 : value)
  }, 0)
  return /^\d{12,19}$/.test(digits) && sum % 10 === 0
}

const isAhead = (expiry: string) => {
  const [, month, year] = /^(\d{1,2})\/(\d{2})$/.exec(expiry)?.map(Number) ?? []
  if (!month || month > 12 || year === undefined) return false
  const now = new Date()
  const thisYear = now.getFullYear() % 100
  return year > thisYear || (year === thisYear && month > now.getMonth())
}

const passes = ({type, val}: Validator, value: string | boolean, prefix?: string, country?: string) => {
  const text = String(value)
  const {length} = text.trim()
  const limit = Number(val)
  switch (type) {
    case 'REQUIRE':
      return length > 0
    case 'MINLENGTH':
      return length >= limit
    case 'MAXLENGTH':
      return length <= limit
    case 'LENGTH':
      return length === limit
    case 'MIN':
      return Number(text) >= limit
    case 'MAX':
      return Number(text) <= limit
    case 'VALIDATOR_TYPE_GREATER_THAN_ZERO':
      return parseFloat(text) > 0
    case 'EMAIL':
      return /^\S+@\S+\.\S+$/.test(text)
    case 'PHONE':
      return isPhone(text, prefix, country)
    case 'CREADIT_CARD':
      return isCard(text)
    case 'VALIDATOR_CREDIT_CVV':
      return /^\d{3,4}$/.test(text)
    case 'VALIDATOR_CREDIT_EXPIRE':
      return isAhead(text)
    case 'VALIDATOR_TYPE_REQUIRE_CHECKBOX':
      return !!value
    case 'EQUAL':
      return typeof val === 'number' ? Number(text) === val : text === val
    default:
      return true
  }
}

/** True when the value passes every rule. Only the phone rule reads the country and its dialling prefix. */
export const validate = (value: string | boolean | undefined, rules: Validator[], prefix?: string, country?: string) =>
  rules.every(rule => passes(rule, value ?? '', prefix, country))
