import type {FormFields, FormRow} from '@/api/records/checkout'
import type {Id} from '@/api/route'
import type {Field} from '@/ui/forms/useForm'

export type Value = Id | boolean
export type Values = Record<string, Field<Value> | undefined>

/** Where a form needn't be full, a field counts as soon as it holds anything, even nothing. */
export const fieldOf = (value: Value, mustBeFull: boolean): Field<Value> => ({
  value,
  isValid: !mustBeFull || value !== '',
})

/** What a form holds when it opens: what the order had before, the member's address, one package. */
export const startValues = (rows: readonly FormRow[], mustBeFull: boolean, email?: string | null): Values => {
  const known: Record<string, Value | undefined> = {email: email || undefined, packages_qty: 1}
  const values: Values = {}
  if (!mustBeFull && email) values.email = fieldOf(email, mustBeFull)
  for (const {name, value} of rows) {
    const start = value ?? known[name] ?? (mustBeFull ? '' : undefined)
    if (start !== undefined) values[name] = fieldOf(start, mustBeFull)
  }
  return values
}

/** Whether a form may be sent as it opened. Where nothing is asked, there is nothing to refuse. */
export const isReady = (rows: readonly FormRow[], values: Values) => {
  const fields = Object.values(values)
  return (!rows.length || !!fields.length) && fields.every(field => field?.isValid)
}

/** The values under the names by which they are sent. */
export const formFields = (values: Values): FormFields =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, field]) => {
      if (!field) return []
      const {value} = field
      return [[`form[${name}]`, typeof value === 'boolean' ? Number(value) : value]]
    }),
  )
