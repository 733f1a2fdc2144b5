import {useEffect, useEffectEvent, useState} from 'react'

import type {ShownList} from './shownList'

const pause = 2000

/** Lets a list ask for one page in two seconds at most. */
export const usePaced = <List extends ShownList<unknown>>(list: List): List => {
  const [gate, setGate] = useState<'open' | 'shut' | 'wanted'>('open')
  const pass = () => {
    list.loadMore()
    setGate('shut')
  }
  // Who came to the end while the gate was shut still stands there, and the list won't tell of it again.
  const release = useEffectEvent(() => (gate === 'wanted' ? pass() : setGate('open')))
  const isOpen = gate === 'open'
  useEffect(() => {
    if (isOpen) return
    const timer = setInterval(() => release(), pause)
    return () => clearInterval(timer)
  }, [isOpen])
  return {...list, loadMore: () => (isOpen ? pass() : setGate('wanted'))}
}
