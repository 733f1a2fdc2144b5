import {html} from 'hono/html'

import {data} from '../data'
import {page, pages} from './page'

const services = {stripe: 'Stripe', paypal: 'PayPal'}
pages.get('/connect/:kind{stripe|paypal}/:code', c => {
  const {kind, code} = c.req.param()
  if (data.connections.get(code)?.kind !== kind)
    return c.html(page('This Link Has Lapsed', 'Start again in VESK.'), 404)
  const finish = html`<form method="post"><button>Finish</button></form>`
  return c.html(page(services[kind]!, 'Your earnings on VESK will be paid out to this account.', finish))
})
pages.post('/connect/:kind{stripe|paypal}/:code', c => {
  const {kind, code} = c.req.param()
  const found = data.connections.get(code)
  const payouts = data.members.find(({id}) => id === found?.memberId)?.account.payouts
  if (!payouts || found?.kind !== kind) return c.html(page('This Link Has Lapsed', 'Start again in VESK.'), 404)
  data.connections.delete(code)
  payouts[found.kind] = `account-${found.memberId}`
  return c.html(page('All Done', 'Your account is connected. Close this page to go back to VESK.'))
})
