import {choice} from '../input'
import {page, pages} from './page'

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
  social: ['Looks of the Day', 'More pictures and videos of what people wear, every day at noon.'],
  'loom-week': ['Loom Week', 'Seven days of knitwear, with a fifth off every piece.'],
}
pages.get('/outside/search', c => {
  const phrase = c.req.query('q') ?? ''
  return c.html(page(phrase || 'Search', 'What the whole web has on this would stand here.'))
})
// The carrier's page for a parcel.
pages.get('/outside/:name{parcel-\\d+}', c =>
  c.html(page('Your Parcel', 'The carrier has the parcel. It usually arrives within two working days.')),
)
pages.get('/outside/:name', (c, next) => {
  const texts = choice(outside, c.req.param('name'))
  return texts ? Promise.resolve(c.html(page(...texts))) : next()
})
