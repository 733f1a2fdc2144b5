import type {ReactElement, ReactNode} from 'react'

import type {NotFound} from '@/api/records/common'
import {cloudDrawing} from '@/ui/icons/drawings'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {Loaded, type ShownRecord} from '@/ui/lists/Loaded'

type Props<T> = {
  record: ShownRecord<T> & {message?: string}
  skeleton: ReactElement
  children: (record: Exclude<T, NotFound>) => ReactNode
}

/** A conversation, once the server lets the user in. If it doesn't, it says why. */
export function Opened<T>({record, skeleton, children}: Props<T>) {
  const {hasFailed, message, reload} = record
  const isRefused = hasFailed && !!message && record.record === undefined
  const refusal = (
    <EmptyListPlaceholder icon={cloudDrawing} title={message} btnText="Try again" onClick={() => void reload()} />
  )
  return (
    <Loaded record={{...record, isMissing: isRefused}} skeleton={skeleton} missing={refusal}>
      {children}
    </Loaded>
  )
}
