import type {SearchSuggestion} from '@/api/records/search'

type Found = {marketplace?: number; foryou?: number; similar_phrases?: string[]}

/** The feeds that have something, or a way on where none has, and below them phrases like the typed one. */
export const suggestionsOf = ({marketplace = 0, foryou = 0, similar_phrases = []}: Found): SearchSuggestion[] => {
  const counts: SearchSuggestion[] = [
    {type: 'marketplace', count: marketplace},
    {type: 'foryou', count: foryou},
  ]
  const found = counts.filter(({count}) => count)
  return [
    ...(found.length ? found : [{type: 'noresults' as const, count: 1}]),
    ...similar_phrases.map(phrase => ({type: 'similar_phrase' as const, count: 1, phrase})),
  ]
}
