import type {TakeBack, TakeBackType} from '@/api/records/takeback'
import {PointsMap} from './PointsMap'
import {typeOf} from './search'

type Props = {
  takeBackTypes: readonly TakeBackType[]
  /** The programme, or only its type, that was chosen in a list. */
  selectedTakeBackFromList?: TakeBack
  selectedTakeBackTypeFromList?: string
}

/** The map of the hub, which chooses among all types. It wants a `key` by the choice in the list. */
export function TakeBackMap({takeBackTypes, selectedTakeBackFromList, selectedTakeBackTypeFromList}: Props) {
  const programme = selectedTakeBackFromList?.id
  const type = typeOf(selectedTakeBackFromList?.type ?? selectedTakeBackTypeFromList)
  return <PointsMap form="hub" types={takeBackTypes} first={{type, programme}} />
}
