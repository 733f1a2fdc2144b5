import {useLog, type AnalyticsParams} from './useLog'

/** Gives a function that tells analytics what was tapped in this place. */
export const useTaps = (place: string) => {
  const log = useLog()
  return (value: string | number | undefined, more?: AnalyticsParams) => log('element_click', {place, value, ...more})
}
