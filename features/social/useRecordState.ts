import {useState} from 'react'

const kept = new WeakMap<object, Record<string, unknown>>()

/**
 * What somebody has changed of a list's record. A row that scrolled away comes back without its state, but with the
 * same record, and this comes back with it. A newer record from the server wins.
 */
export const useRecordState = <T>(record: object, name: string, given: T) => {
  const [own, setOwn] = useState<{record: object; value: T}>()
  const value = own?.record === record ? own.value : ((kept.get(record)?.[name] as T | undefined) ?? given)
  const set = (next: T) => {
    kept.set(record, {...kept.get(record), [name]: next})
    setOwn({record, value: next})
  }
  return [value, set] as const
}
