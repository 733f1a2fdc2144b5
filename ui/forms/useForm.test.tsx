import {act, renderHook} from '@testing-library/react-native'

import {useForm, type Field} from './useForm'

test('a form is valid once all its fields are, and keeps fields that it did not start with', () => {
  const {result} = renderHook(() => useForm<{email: Field; code?: Field}>({email: {value: '', isValid: false}}))
  const input = (...given: Parameters<(typeof result.current)[1]>) => act(() => result.current[1](...given))
  expect(result.current[0].isValid).toBe(false)

  input('email', 'marta@example.test', true)
  expect(result.current[0].isValid).toBe(true)
  input('code', '12', false)
  expect(result.current[0]).toEqual({
    inputs: {email: {value: 'marta@example.test', isValid: true}, code: {value: '12', isValid: false}},
    isValid: false,
  })
})
