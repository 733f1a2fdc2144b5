import {Refusal} from './refusals'

/** A field of a query or body as text. "null" and "undefined" are what the app's absent values look like in a query. */
export const textOf = (value: unknown) => {
  const text = typeof value === 'string' || typeof value === 'number' ? String(value).trim() : ''
  return text === 'null' || text === 'undefined' ? '' : text
}

/** A sum of money, to the penny; what cannot be one is NaN, and nothing is 0. */
export const sumOf = (value: unknown) => {
  const sum = Math.round(Number(textOf(value)) * 100) / 100
  return sum >= 0 && sum <= 1e6 ? sum : NaN
}

/** Refuses a form, naming each of its faults under its field. */
export const check = (faults: Record<string, string | false>) => {
  const errors: Record<string, string[]> = {}
  for (const [field, fault] of Object.entries(faults)) if (fault) errors[field] = [fault]
  const [first, ...more] = Object.values(errors).flat()
  if (first) throw new Refusal(422, {message: more.length ? 'Please check the fields.' : first, errors})
}

/** The fields of a form whose names match a pattern, under the names that it finds in them. */
export const fieldsOf = (body: Record<string, unknown>, pattern: RegExp) =>
  Object.fromEntries(
    Object.entries(body).flatMap(([name, value]) => {
      const found = pattern.exec(name)?.[1]
      return found ? [[found, value]] : []
    }),
  )

/** What a record of choices has under a name from outside, which could as well be "__proto__". */
export const choice = <T>(choices: Record<string, T>, name: unknown) =>
  typeof name === 'string' && Object.hasOwn(choices, name) ? choices[name] : undefined

/** A list of ids; undefined where none was sent. */
export const idsOf = (value: unknown) => (Array.isArray(value) ? value.map(Number).filter(Number.isInteger) : undefined)

/** The records in a list from outside, whatever else it holds. */
export const recordsOf = (value: unknown) =>
  Array.isArray(value) ? value.filter((one): one is Record<string, unknown> => !!one && typeof one === 'object') : []

const audiences = ['EVERYBODY', 'FRIENDS', 'PRIVATE'] as const
export const audienceOf = (value: unknown) => {
  const found = audiences.find(one => one === value)
  if (!found) throw new Refusal(422, {message: 'This audience does not exist.'})
  return found
}

/** Texts with these words are refused, so that the app's answer to a refusal can be seen. */
export const isRefused = (text: string) => /refuse me/i.test(text)

/** The name of a board or wishlist. */
export const nameOf = (value: unknown) => {
  const name = textOf(value)
  if (!name) throw new Refusal(422, {message: 'Please enter a name.'})
  if (isRefused(name)) throw new Refusal(422, {message: 'This name cannot be used.'})
  return name
}
