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
  terms: ['What Changes in Our Terms', 'From next month you have 30 days to send back what does not fit.'],
  'local-charity': ['Local Charities', 'Charity shops near you take clean clothes that can be worn again.'],
  'our-charities': ['Our Charities', 'They turn what you no longer wear into help for people and animals.'],
  'less-waste': ['Less Waste', 'Whatever is worn for longer needs no replacement. Wash it cold, and mend it early.'],
  'local-repairs': ['Local Repairs', 'Tailors and shoemakers near you make old favourites wearable again.'],
  'open-a-shop': ['Open a Shop', 'Show your brand to people who choose their clothes with care.'],
  'take-back-programmes': [
    'Take Back Programmes',
    'Customers return what they have worn, and you give it a second life.',
  ],
}
pages.get('/outside/search', c => {
  const phrase = c.req.query('q') ?? ''
  return c.html(page(phrase || 'Search', 'What the whole web has on this would stand here.'))
})
// The carrier's page for a parcel.
pages.get('/outside/:name{parcel-\\d+}', c =>
  c.html(page('Your Parcel', 'The carrier has the parcel. It usually arrives within two working days.')),
)
pages.get('/outside/:name', c => {
  const texts = choice(outside, c.req.param('name'))
  return texts ? c.html(page(...texts)) : c.notFound()
})
