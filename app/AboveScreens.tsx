import type {ReactNode} from 'react'

import {useAppSelector} from '@/store'
import {Loader} from '@/ui/frame/Loader'
import {OverlayHost} from '@/ui/overlay/Overlay'
import {Alert} from './alerts/Alert'
import {InternetConnectionAlert} from './alerts/InternetConnectionAlert'
import {Tips} from './tips/Tips'

/** The screens and what may show over any of them: the busy layer, tips, alerts and the loss of the connection. */
export function AboveScreens({children}: {children: ReactNode}) {
  const {isLoading, isProfileLoading} = useAppSelector(state => state.loader)
  return (
    <InternetConnectionAlert>
      <OverlayHost>
        {children}
        {isLoading && <Loader backgroundTransparent={!isProfileLoading} />}
        <Tips />
      </OverlayHost>
      <Alert />
    </InternetConnectionAlert>
  )
}
