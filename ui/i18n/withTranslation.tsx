import type {ComponentType} from 'react'

import type {Translate} from './translate'
import {useTranslate} from './useTranslate'

/** Gives a component the property `translate`. */
export const withTranslation = <Props extends {translate: Translate}>(Component: ComponentType<Props>) =>
  function Translated(props: Omit<Props, 'translate'> & {translate?: Translate}) {
    const given = {...props, translate: useTranslate()} as unknown as Props
    return <Component {...given} />
  }
