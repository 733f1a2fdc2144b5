import {page, pages} from './page'

pages.get('/terms-and-conditions', c =>
  c.html(
    page('Terms and Conditions', 'This is a trial of VESK on your own machine. Nothing here is bought, sold or sent.'),
  ),
)
pages.get('/privacy-policy', c =>
  c.html(page('Privacy Policy', 'Whatever you enter stays in the memory of this machine until the server stops.')),
)
