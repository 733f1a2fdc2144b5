import {Refusal} from './router'

/** A field of a query or body as text. "null" and "undefined" are what the app's absent values look like in a query. */
export const textOf = (value: unknown) => {
  const text = typeof value === 'string' || typeof value === 'number' ? String(value).trim() : ''
  return text === 'null' || text === 'undefined' ? '' : text
}

/** Refuses a form, naming each of its faults under its field. */
export const check = (faults: Record<string, string | false>) => {
  const errors: Record<string, string[]> = {}
  for (const [field, fault] of Object.entries(faults)) if (fault) errors[field] = [fault]
  const [first, ...more] = Object.values(errors).flat()
  if (first) throw new Refusal(422, {message: more.length ? 'Please check the fields.' : first, errors})
}
