import type {ReactNode} from 'react'
import {View} from 'react-native'

import {FieldError} from '@/ui/forms/FieldError'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {space} from '@/ui/theme/themed'
import type {Fault} from './faults'

type Props = {
  fault: Fault
  /** Notes where the field stands, for the way back to it. */
  onPlaced: (fault: Fault, view: View | null) => void
  /** In English; shown below the field. */
  error?: string | false
  children: ReactNode
}

/** A field of the form that may turn out to be wrong. */
export function Place({fault, onPlaced, error, children}: Props) {
  const translate = useTranslate()
  return (
    <View ref={view => onPlaced(fault, view)} style={{paddingHorizontal: space.page}}>
      {children}
      {!!error && <FieldError text={translate(error)} style={{marginTop: -space.m, marginBottom: space.m}} />}
    </View>
  )
}
