import type {TakeBack, TakeBackType} from '@/api/records/takeback'
import {PointsMap} from './PointsMap'
import {typeOf} from './search'

type Props = {
  takeBackTypes: readonly TakeBackType[]
  /** The programme, or only its type, that was chosen in a list. */
  selectedTakeBackFromList?: TakeBack
  selectedTakeBackTypeFromList?: string
}

/** The map of the hub, which chooses among all types. Another choice in the list begins it anew. */
export function TakeBackMap({takeBackTypes, selectedTakeBackFromList, selectedTakeBackTypeFromList}: Props) {
  const programme = selectedTakeBackFromList?.id
  const type = typeOf(selectedTakeBackFromList?.type ?? selectedTakeBackTypeFromList)
  return <PointsMap key={`${type} ${programme}`} form="hub" types={takeBackTypes} first={{type, programme}} />
}
