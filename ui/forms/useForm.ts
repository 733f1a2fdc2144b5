import {useState} from 'react'

export type Field<Value = string> = {value: Value; isValid: boolean}

/**
 * The values of a form, each with the outcome of its checks, which the screen runs itself.
 * A form that starts without fields names them in its type: `useForm<{phrase?: Field}>({})`.
 */
export const useForm = <Fields extends Record<string, Field<unknown> | undefined>>(start: Fields, isValid = false) => {
  const [form, setForm] = useState({inputs: start, isValid})

  const input = <Name extends keyof Fields>(name: Name, value: NonNullable<Fields[Name]>['value'], valid: boolean) =>
    setForm(({inputs: old}) => {
      const inputs = {...old, [name]: {value, isValid: valid}}
      return {inputs, isValid: Object.values(inputs).every(field => field?.isValid)}
    })

  return [form, input] as const
}
