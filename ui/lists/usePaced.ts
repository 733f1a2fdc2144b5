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
  // A reader who came to the end while the gate was shut is still there, but the list component reports that only once.
  const release = useEffectEvent(() => (gate === 'wanted' ? pass() : setGate('open')))
  const isOpen = gate === 'open'
  useEffect(() => {
    if (isOpen) return
    const timer = setInterval(() => release(), pause)
    return () => clearInterval(timer)
  }, [isOpen])
  return {...list, loadMore: () => (isOpen ? pass() : setGate('wanted'))}
}
