import type {PickUpPoint} from '@/api/records/checkout'

/** When a point is open: the text that was sent, or a line for each day that is complete. */
export const openingHours = ({opening_hours}: PickUpPoint) => {
  if (!Array.isArray(opening_hours)) return opening_hours ? [opening_hours] : []
  return opening_hours
    .filter(({dayOfWeek, openTime, closeTime}) => dayOfWeek && openTime && closeTime)
    .map(({dayOfWeek, openTime, closeTime}) => `${dayOfWeek}: ${openTime} - ${closeTime}`)
}
