import type {ReactNode} from 'react'

import {useAppSelector} from '@/store'
import {Loader} from '@/ui/frame/Loader'
import {Alert} from './alerts/Alert'
import {InternetConnectionAlert} from './alerts/InternetConnectionAlert'
import {Tips} from './tips/Tips'

/** What may show over any screen: the busy layer, tips, alerts and the loss of the connection. */
export function AboveScreens({children}: {children: ReactNode}) {
  const {isLoading, isProfileLoading} = useAppSelector(state => state.loader)
  return (
    <InternetConnectionAlert>
      {children}
      {isLoading && <Loader backgroundTransparent={!isProfileLoading} />}
      <Tips />
      <Alert />
    </InternetConnectionAlert>
  )
}
