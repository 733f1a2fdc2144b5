import type {UnknownAction} from '@reduxjs/toolkit'
import {useEffect, useEffectEvent, useState} from 'react'

import {appPlatform, appVersion} from '@/platform/device'
import {useAppSelector, useAppStore, type RootState} from '@/store'
import {getCategories, getCurrencies, getDictionaries, getWardrobeStatuses} from '@/store/appConfig'
import {getDeliveryMethods} from '@/store/deliveryMethods'

type Load = (appPlatform?: string, appVersion?: string) => UnknownAction

const needed: [held: (state: RootState) => unknown[], load: Load][] = [
  [state => state.appConfig.currencies, getCurrencies],
  // The colours come with them.
  [state => state.appConfig.productStates, getDictionaries],
  [state => state.appConfig.categories, getCategories],
  [state => state.appConfig.wardrobeStatuses, getWardrobeStatuses],
  [state => state.deliveryMethods.items, getDeliveryMethods],
]
const missingIn = (state: RootState) => needed.filter(([held]) => !held(state).length)

/** The lists that the form chooses from. Whoever comes by a link may have none of them yet. */
export const useFormDictionaries = () => {
  const store = useAppStore()
  const isReady = useAppSelector(state => !missingIn(state).length)
  const error = useAppSelector(state => state.appConfig.error)
  const deliveryError = useAppSelector(state => state.deliveryMethods.error)
  // An old error may still lie in the store. Each failure brings a new object, so only another one counts.
  const [earlier, setEarlier] = useState({error, deliveryError})

  const load = () => {
    for (const [, getList] of missingIn(store.getState())) store.dispatch(getList(appPlatform, appVersion))
  }
  const start = useEffectEvent(load)
  useEffect(() => start(), [])

  return {
    isReady,
    hasFailed: !isReady && (error !== earlier.error || deliveryError !== earlier.deliveryError),
    retry: () => {
      setEarlier({error, deliveryError})
      load()
    },
  }
}
