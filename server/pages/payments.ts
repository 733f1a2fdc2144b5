import {html} from 'hono/html'

import type {OrderStatus} from '@/api/records/common'
import {later} from '../data'
import {choice} from '../input'
import {isUnpaid, paymentBehind} from '../records/openPage'
import {settle} from '../records/payments'
import {withUsername} from '../records/people'
import {page, pages} from './page'

const outcomes: Record<string, OrderStatus> = {
  pay: 'COMPLETE_PAYMENT',
  decline: 'PAYMENT_FAILED',
  later: 'PENDING_PAYMENT',
}

// The app shows this page in a frame without an origin. A form that is sent the plain way would become a step of the
// browser's history, and the next press on Back would do nothing.
const buttons = html`
  <p>
    <button value="pay">Pay</button>
    <button value="decline">Decline</button>
    <button value="later">Decide later</button>
  </p>
  <script>
    const buttons = document.querySelectorAll('button')
    for (const button of buttons)
      button.onclick = async () => {
        for (const one of buttons) one.disabled = true
        const body = new URLSearchParams({choice: button.value})
        await fetch(location.href, {method: 'POST', mode: 'no-cors', body}).catch(() => {})
        location.replace(location.href)
      }
  </script>
`

pages.get('/pay/:secret', c => {
  const payment = paymentBehind(c.req.param('secret'))
  if (!payment || payment.status === 'CANCELED')
    return c.html(page('This Payment Has Lapsed', payment?.fault ?? 'Go back to VESK and start again.'), 404)
  const {total, cardEnd, status} = payment
  if (status === 'PENDING_PAYMENT')
    return c.html(page('Payment Pending', 'We are waiting for your bank. Close this page to go back to VESK.'))
  if (!isUnpaid(status)) return c.html(page('Paid', 'Thank you. Close this page to go back to VESK.'))
  const asked = `£${total}${cardEnd ? ` · Card ending ${cardEnd}` : ''}`
  const title = status === 'PAYMENT_FAILED' ? 'The Payment Failed' : 'Pay VESK'
  return c.html(page(title, asked, buttons))
})

pages.post('/pay/:secret', async c => {
  const payment = paymentBehind(c.req.param('secret'))
  const status = choice(outcomes, (await c.req.parseBody()).choice)
  if (!payment || !status || !isUnpaid(payment.status)) return c.json({message: 'This payment has lapsed.'}, 404)
  settle(payment, status)
  if (payment.status === 'PENDING_PAYMENT')
    later(5000, () => payment.status === 'PENDING_PAYMENT' && settle(payment, 'COMPLETE_PAYMENT'))
  return c.json({status: 'success'})
})

// The card sheet of browsers says here that its payment is confirmed.
pages.post('/pay/:secret/confirm', c => {
  const payment = paymentBehind(c.req.param('secret'))
  // Who asks again hasn't heard that it was paid.
  if (payment?.status === 'COMPLETE_PAYMENT') return c.json({status: 'success'})
  if (!payment || !isUnpaid(payment.status)) return c.json({message: 'This payment has lapsed.'}, 404)
  // Max's bank refuses only later, so that such a payment can be seen.
  if (payment.ownerId === withUsername('max')?.id) {
    later(5000, () => isUnpaid(payment.status) && settle(payment, 'PAYMENT_FAILED'))
    return c.json({status: 'success'})
  }
  settle(payment, 'COMPLETE_PAYMENT')
  return payment.fault ? c.json({message: payment.fault}, 422) : c.json({status: 'success'})
})
