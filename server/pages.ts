/*
 * Serves plain HTML pages to browsers, all built by one template, and sends members' shared links
 * on to the app. Connecting a payout account takes two steps at one address: GET shows a form, and
 * its POST uses up the code in the shared data and writes the account to the member. Routes are
 * tried in the order in which they are added, so the broad username route has to stay last.
 */
import {Hono} from 'hono'
import {html} from 'hono/html'

import {data} from './data'
import {choice} from './input'
import {withUsername} from './records/people'

/**
 * The html tag escapes title and text, which are plain strings, but puts in the result of another
 * html call as markup. That is why a form has to come through more and not through text.
 */
const page = (title: string, text: string, more: ReturnType<typeof html> | '' = '') =>
  html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        body {
          font:
            17px/1.6 Georgia,
            serif;
          max-width: 34em;
          margin: 3em auto;
          padding: 0 1.5em;
          color: #1c1c1e;
        }
        h1 {
          font:
            700 1.8em/1.2 Helvetica,
            Arial,
            sans-serif;
        }
        button {
          font:
            600 1em Helvetica,
            Arial,
            sans-serif;
          padding: 0.8em 2em;
          border: 0;
          border-radius: 0.6em;
          background: #3d996e;
          color: #fff;
        }
        @media (prefers-color-scheme: dark) {
          body {
            background: #1d1d1f;
            color: #f5f5f5;
          }
        }
      </style>
      <h1>${title}</h1>
      <p>${text}</p>
      ${more}
    </html>`

/** What the server shows to a browser beside the app itself. */
export const pages = new Hono()

pages.get('/terms-and-conditions', c =>
  c.html(
    page('Terms and Conditions', 'This is a trial of VESK on your own machine. Nothing here is bought, sold or sent.'),
  ),
)
pages.get('/privacy-policy', c =>
  c.html(page('Privacy Policy', 'Whatever you enter stays in the memory of this machine until the server stops.')),
)

/**
 * The keys are the last part of an /outside/ address. An address that the seeded data or the guide
 * names needs an entry here, unless the parcel route above the general one takes it.
 */
const outside: Record<string, [title: string, text: string]> = {
  'paws-and-claws-gift': [
    'Paws and Claws',
    'Thank you for thinking of our cats and dogs. Even a small gift fills a bowl.',
  ],
  'paws-and-claws-parcel': [
    'Paws and Claws',
    'Pack blankets, towels and warm clothes into one parcel, and bring it to any post office. We pay the postage.',
  ],
  'new-return': ['Start a Return', 'Enter the number of your order, and the label comes by e-mail.'],
  'track-return': ['Track Your Return', 'Enter the number of your parcel to see where it is.'],
  coupon: ['Your Coupon Is Waiting', 'Enter the code at the checkout, and the price goes down.'],
  'loom-week': ['Loom Week', 'Seven days of knitwear, with a fifth off every piece.'],
}
// The carrier's page for a parcel.
pages.get('/outside/:name{parcel-\\d+}', c =>
  c.html(page('Your Parcel', 'The carrier has the parcel. It usually arrives within two working days.')),
)
// A name without an entry, "__proto__" included, goes on to the routes that follow.
pages.get('/outside/:name', (c, next) => {
  const texts = choice(outside, c.req.param('name'))
  return texts ? Promise.resolve(c.html(page(...texts))) : next()
})

const services = {stripe: 'Stripe', paypal: 'PayPal'}
pages.get('/connect/:kind/:code', c => {
  const {kind, code} = c.req.param()
  // An unknown code gives undefined, which differs from any kind, so it ends here as well. Looking
  // at the page does not use up the code, and it can be loaded again.
  if (data.connections.get(code)?.kind !== kind)
    return c.html(page('This Link Has Lapsed', 'Start again in VESK.'), 404)
  // Without an action the form posts to the address it is on, so kind and code reach the handler
  // below unchanged.
  const finish = html`<form method="post"><button>Finish</button></form>`
  return c.html(page(services[kind]!, 'Your earnings on VESK will be paid out to this account.', finish))
})
pages.post('/connect/:kind/:code', c => {
  const {kind, code} = c.req.param()
  const found = data.connections.get(code)
  const payouts = data.members.find(({id}) => id === found?.memberId)?.account.payouts
  // Everything is checked before anything changes: the code, its member and the kind in the
  // address.
  if (!payouts || found?.kind !== kind) return c.html(page('This Link Has Lapsed', 'Start again in VESK.'), 404)
  // The code works once; sending the form again gets the 404 above.
  data.connections.delete(code)
  // For a member with the id 7 this stores "account-7" under the connection's kind.
  payouts[found.kind] = `account-${found.memberId}`
  return c.html(page('All Done', 'Your account is connected. Close this page to go back to VESK.'))
})

// A member's shared link opens the app on their profile.
pages.on('GET', ['/:username', '/users/:username'], (c, next) => {
  // The redirect takes the username from the member's record, not from the address, and encodes it
  // so that it stays one part of the path. Where no member is found, the request goes on.
  const member = withUsername(c.req.param('username') ?? '')
  return member ? Promise.resolve(c.redirect(`/userRedirect/${encodeURIComponent(member.username)}`)) : next()
})
