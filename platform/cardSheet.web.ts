import type {BillingDetails, CardResult, SheetPayment} from './cardSheet'
import {config} from './config'
import {button, openDialog} from './dialog.web'

export type {BillingDetails, CardResult, SheetPayment}

const confirm = async (secret: string): Promise<CardResult> => {
  let fault = 'Something went wrong!'
  try {
    const answer = await fetch(`${config.coreUrl}/pay/${encodeURIComponent(secret)}/confirm`, {method: 'POST'})
    if (answer.ok) return {isPaid: true}
    fault = ((await answer.json()) as {message?: string}).message ?? fault
  } catch {
    console.log('Nobody says whether the payment was made')
  }
  return {isPaid: false, fault}
}

/** Stands in for the provider's sheet, which browsers lack. It takes no card. */
export const openCardSheet = (
  {paymentIntent = ''}: SheetPayment = {},
  _billing?: BillingDetails,
): Promise<CardResult> => {
  const dialog = openDialog('dialog', 'Pay by card', 'This trial takes no money and asks for no card.')
  const row = document.createElement('footer')
  dialog.append(row)
  return new Promise(resolve => {
    let isPaying = false
    const pay = async () => {
      isPaying = true
      for (const one of row.querySelectorAll('button')) one.disabled = true
      resolve(await confirm(paymentIntent))
      dialog.close()
    }
    row.append(
      button('Cancel', () => dialog.close(), 'cancel'),
      button('Pay VESK', () => void pay()),
    )
    // A payment that has begun can't be cancelled by closing the sheet.
    dialog.addEventListener('close', () => !isPaying && resolve({isPaid: false}))
  })
}

/** Gives the reason if the payment is refused. */
export const confirmCard = async (_publicKey: string, secret: string, _billing?: BillingDetails) =>
  (await confirm(secret)).fault
