import {html} from 'hono/html'

import {data} from '../data'
import type {Account} from '../fixtures/members'
import {linkSocial} from '../records/accounts'
import {page, pages} from './page'

const payout = 'Your earnings on VESK will be paid out to this account.'

/** What can be connected to an account, and how. */
const services = {
  stripe: {name: 'Stripe', text: payout, connect: ({payouts}: Account, id: string) => (payouts.stripe = id)},
  paypal: {name: 'PayPal', text: payout, connect: ({payouts}: Account, id: string) => (payouts.paypal = id)},
  tiktok: {
    name: 'TikTok',
    text: 'VESK will see your profile and your videos.',
    connect: (account: Account) => linkSocial(account, 'tiktok'),
  },
}
export type Connectable = keyof typeof services

const lapsed = () => page('This Link Has Lapsed', 'Start again in VESK.')

pages.get('/connect/:kind/:code', c => {
  const {kind, code} = c.req.param()
  const found = data.connections.get(code)
  if (found?.kind !== kind) return c.html(lapsed(), 404)
  const {name, text} = services[found.kind]
  return c.html(page(name, text, html`<form method="post"><button>Finish</button></form>`))
})
pages.post('/connect/:kind/:code', c => {
  const {kind, code} = c.req.param()
  const found = data.connections.get(code)
  const account = data.members.find(({id}) => id === found?.memberId)?.account
  if (!account || found?.kind !== kind) return c.html(lapsed(), 404)
  data.connections.delete(code)
  services[found.kind].connect(account, `account-${found.memberId}`)
  return c.html(page('All Done', 'Your account is connected. Close this page to go back to VESK.'))
})
