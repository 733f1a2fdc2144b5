import {act, renderHook} from '@testing-library/react-native'
import {useEffect, useState} from 'react'

import {useChanged} from './useChanged'

test('a draft follows what is given, and is never shown beside another', () => {
  const seen: string[] = []
  const {result, rerender} = renderHook(
    ({given}: {given: string}) => {
      const [draft, setDraft] = useState(given)
      useChanged(given, before => setDraft(`${given} after ${before}`))
      useEffect(() => void seen.push(`${given}: ${draft}`))
      return setDraft
    },
    {initialProps: {given: 'one'}},
  )
  act(() => result.current('typed'))
  rerender({given: 'one'})
  rerender({given: 'two'})
  rerender({given: 'one'})
  expect(new Set(seen)).toEqual(new Set(['one: one', 'one: typed', 'two: two after one', 'one: one after two']))
})
