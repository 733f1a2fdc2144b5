import type {AskedPayment, PaymentTarget} from '@/api/records/checkout'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {openInAppBrowser, type BrowserResult} from '@/platform/openInAppBrowser'
import {useTheme} from '@/ui/theme/useTheme'
import {cardFields, type PayingCard} from './card'

type Target = {
  methodId?: Id
  type: PaymentTarget
  id: Id
  card: PayingCard
  /** What the button says that closes the page. */
  dismiss?: 'cancel' | 'close'
}
/** The payment page, and how it was left. Without one there was nothing to pay. */
export type PageVisit = {url?: string; closed?: BrowserResult}

/** Pays on a page of the server. Whether money has moved, only the server knows. */
export const usePayment = () => {
  const {send} = useServer()
  const {isDark} = useTheme()

  const showPage = (url: string, dismiss?: 'cancel' | 'close') => openInAppBrowser(url, {isDark, dismiss})

  /** Begins a payment and shows its page until that is closed. Undefined after a refusal, of which the user has heard. */
  const payFor = async ({methodId, type, id, card, dismiss}: Target): Promise<PageVisit | undefined> => {
    const target = {target_id: id, target_type: type}
    const form: AskedPayment = {method_id: methodId, ...target, ...cardFields(card)}
    const answer = await send('POST', api.payment, {form, blocks: true})
    if (!answer.ok) return undefined
    const {url} = answer.data
    return url ? {url, closed: await showPage(url, dismiss)} : {}
  }

  return {payFor, showPage}
}
