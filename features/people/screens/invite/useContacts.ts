import {useEffect, useState} from 'react'
import {Platform} from 'react-native'

import type {Contact} from '@/api/records/device'
import {readContacts} from '@/platform/contacts'
import {invitable} from './contacts'

type Read = {record?: Contact[]; isDenied?: boolean; isLoading: boolean; hasFailed: boolean}

const begun: Read = {isLoading: true, hasFailed: false}

const read = (): Promise<Read> =>
  readContacts().then(
    contacts =>
      contacts === 'denied'
        ? {isDenied: true, isLoading: false, hasFailed: false}
        : {record: invitable(contacts, Platform.OS === 'ios'), isLoading: false, hasFailed: false},
    error => {
      console.log(error)
      return {isLoading: false, hasFailed: true}
    },
  )

/** The phone's contacts who can be invited. */
export const useContacts = () => {
  const [state, setState] = useState(begun)
  useEffect(() => void read().then(setState), [])
  const reload = () => {
    setState(begun)
    void read().then(setState)
  }
  return {...state, reload}
}
