import type {PriceAlertData} from '@/api/records/items'
import type {PriceAlertEntry} from '@/api/records/wishlists'

/** What a price alert in a list becomes after a change. It stays where it stands, whatever is asked for now. */
export const alertedEntry = (entry: PriceAlertEntry, alert: PriceAlertData): PriceAlertEntry => {
  const {type = entry.type, below, below_percent} = alert
  const percent = Number(below_percent)
  const target = type === 'MONEY' ? Number(below) : (Number(entry.first_price) * (100 - percent)) / 100
  return {
    ...entry,
    type,
    below_percent,
    // Who wants to hear of any fall has no target.
    below: Number.isFinite(target) ? target.toFixed(2) : undefined,
    product: {...entry.product, price_alert: true, price_alert_data: alert},
  }
}
