import type {ReactElement, ReactNode} from 'react'
import {ScrollView} from 'react-native'

import type {NotFound} from '@/api/records/common'
import {Spinner} from '../frame/Spinner'
import {boxDrawing} from '../icons/drawings'
import {EmptyListPlaceholder} from './EmptyListPlaceholder'
import {LoadFailure} from './LoadFailure'
import {usePull} from './usePull'

/** A record from the server as a view shows it: what `useRecord` gives, or something made of it. */
export type ShownRecord<T> = {
  record?: T
  isLoading: boolean
  hasFailed: boolean
  /** There is no such record, or no longer. */
  isMissing?: boolean
  reload: () => unknown
}

type Props<T> = {
  record: ShownRecord<T>
  /** Stands in for the record while it first loads. */
  skeleton?: ReactElement
  /** What to say when there is no such record, or what to show. Without it that is a failure like others. */
  missing?: string | ReactElement
  /** An old record would mislead, such as a price: it goes as soon as a new one is asked for. */
  isFresh?: boolean
  /** It stands among other things, as in a form. */
  isPart?: boolean
  children: (record: Exclude<T, NotFound>) => ReactNode
}

const spinner = <Spinner size="large" style={{flex: 1, minHeight: 100}} />

/**
 * One record from the server in all its states: loading, failed, missing, or drawn by `children`. What is on show stays
 * while it loads again, and when that fails, which is told above it.
 */
export function Loaded<T>({
  record: {record, ...state},
  skeleton = spinner,
  missing,
  isFresh,
  isPart,
  children,
}: Props<T>) {
  const {isLoading, hasFailed, isMissing, reload} = state
  if (isMissing && missing)
    return typeof missing === 'string' ? <EmptyListPlaceholder icon={boxDrawing} title={missing} /> : missing
  const isShown = record !== undefined && !(isFresh && (isLoading || hasFailed))
  return (
    <>
      {hasFailed && <LoadFailure isPart={isPart || isShown} onRetry={() => void reload()} />}
      {isShown ? children(record as Exclude<T, NotFound>) : isLoading && skeleton}
    </>
  )
}

/** `Loaded` as a page that scrolls by itself, and loads again when it is pulled down. */
export function LoadedPage<T>(props: Props<T>) {
  const {isLoading, reload} = props.record
  const refreshControl = usePull(isLoading, () => void reload())
  return (
    <ScrollView
      contentContainerStyle={{flexGrow: 1}}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      refreshControl={refreshControl}
    >
      <Loaded {...props} />
    </ScrollView>
  )
}
