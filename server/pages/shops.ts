import {html, raw} from 'hono/html'

import type {ListedItem} from '@/api/records/items'
import type {CartProduct} from '@/api/records/shops'
import {data} from '../data'
import {brands} from '../fixtures/dictionaries'
import {shelves, shopPage} from '../fixtures/shelves'
import type {BagLine} from '../fixtures/shops'
import {detailsOf, productAt, variantsOf} from '../records/shops'
import {bridge} from './bridge'
import {pages} from './page'

type Html = ReturnType<typeof html>

const shopOf = (slug: string) =>
  brands.find(({name}) => shopPage(name, '') === `/shops/${slug}/`)?.name ?? (slug === 'resale' ? 'Second Round' : '')

const look = html`<style>
  body {
    font:
      16px/1.5 Helvetica,
      Arial,
      sans-serif;
    max-width: 40em;
    margin: 0 auto;
    color: #1c1c1e;
    background: #fff;
  }
  a {
    color: inherit;
  }
  header {
    display: flex;
    justify-content: space-between;
    padding: 1em;
    border-bottom: 1px solid #ddd;
    font-weight: 700;
  }
  header a {
    text-decoration: none;
  }
  main {
    padding: 1em;
  }
  img {
    display: block;
    width: 100%;
    background: #f4f3f0;
  }
  h1 {
    font-size: 1.4em;
    margin: 0.7em 0 0.2em;
  }
  s {
    color: #6a6a6a;
  }
  label,
  select,
  input,
  button {
    display: block;
    box-sizing: border-box;
    width: 100%;
    font: inherit;
    margin: 0.6em 0;
  }
  select,
  input {
    padding: 0.7em;
    border: 1px solid #999;
    background: #fff;
    color: inherit;
  }
  button {
    padding: 0.9em;
    border: 0;
    background: #1c1c1e;
    color: #fff;
  }
  [data-basket-line] {
    display: grid;
    grid-template-columns: 4em 1fr auto;
    align-items: center;
    gap: 1em;
  }
  span {
    grid-column: 2;
  }
  ul {
    display: grid;
    grid-template-columns: 1fr 1fr;
    gap: 1em;
    padding: 0;
    list-style: none;
  }
  li a {
    text-decoration: none;
    font-size: 0.9em;
  }
</style>`

const shopFrame = (shop: string, title: string, content: Html) =>
  html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      ${look} ${bridge}
      <header>
        <a href="home">${shop}</a>
        <a href="cart">Bag</a>
      </header>
      <main>${content}</main>
    </html>`

/** What search engines read, and the app as well. */
const structured = (record: object) =>
  html`<script type="application/ld+json">
    ${raw(JSON.stringify(record).replaceAll('<', '\\u003c'))}
  </script>`

const tile = ({url, img, name, price}: ListedItem) =>
  html`<li>
    <a href="${url}"><img src="${img}" alt="" />${name}<br />£${price}</a>
  </li>`

const productPage = (product: ListedItem, more: Html | '') => {
  const {name, img, price, sale_price, brand_name = '', url} = product
  const {sizes = []} = detailsOf(product)
  const others = variantsOf(product).filter(({link, color}) => link !== url && color)
  return html`${structured({
      '@context': 'https://schema.org',
      '@type': 'Product',
      name,
      image: img,
      url,
      brand: {'@type': 'Brand', name: brand_name},
      offers: {'@type': 'Offer', price: sale_price ?? price, priceCurrency: 'GBP'},
    })}
    <img src="${img}" alt="" />
    <h1>${name}</h1>
    <p>${sale_price ? html`<s>£${price}</s> £${sale_price}` : html`£${price}`}</p>
    ${more}
    <p>${others.map(({link, color}) => html`<a href="${link}">In ${color!.toLowerCase()}</a> `)}</p>
    <form method="post">
      ${
        sizes.length
          ? html`<select aria-label="Size">
              ${sizes.map(size => html`<option>${size}</option>`)}
            </select>`
          : ''
      }
      <label>Name to embroider <input name="embroidery" maxlength="20" /></label>
      <button>Add to bag</button>
    </form>`
}

const bagOf = (shop: string) => data.bags.get(shop) ?? []

const cartPage = (origin: string, bag: BagLine[]) => {
  const lines = bag.map(({name, url, img, price, sale_price}): CartProduct => ({
    name: name ?? null,
    url: url ? origin + url : null,
    image: img ? origin + img : null,
    price: price ?? null,
    sale_price: sale_price ?? null,
    currency: 'GBP',
  }))
  const total = lines.reduce((sum, {price, sale_price}) => sum + Number(sale_price ?? price), 0)
  if (!lines.length) return html`<h1>Your Bag Is Empty</h1>`
  return html`<h1>Your Bag</h1>
    ${lines.map(
      line =>
        html`<p data-basket-line="${JSON.stringify(line)}">
          ${line.image && html`<img src="${line.image}" alt="" />`}<span>${line.name}</span>£${
            line.sale_price ?? line.price
          }
        </p>`,
    )}
    <p><strong>Total £${total.toFixed(2)}</strong></p>
    <form method="post">
      <label>E-mail <input type="email" name="email" required /></label>
      <button>Check out</button>
    </form>`
}

const thanks = html`<h1>Thank You</h1>
  <p>Your order is on its way. We have sent you an e-mail.</p>
  <p><a href="home">Go on shopping</a></p>`

// What else stands on single pages.
const extras: Record<string, Html> = {
  '/shops/northline/coat': html`<p>
    <a href="/shops/northline/scarf">Goes well with this scarf</a>
  </p>`,
  '/shops/resale/bag': html`<p><a href="/shops/resale/sold">More from this seller</a></p>`,
  '/shops/resale/sold': html`<p class="c-cell__body">Sold</p>`,
}

pages.get('/shops/:shop/:page', (c, next) => {
  const shop = shopOf(c.req.param('shop'))
  if (!shop) return next()
  const {origin, pathname, search} = new URL(c.req.url)
  const page = c.req.param('page')
  if (page === 'cart')
    return Promise.resolve(c.html(shopFrame(shop, 'Your Bag', cartPage(origin, bagOf(c.req.param('shop'))))))
  if (page === 'thanks') return Promise.resolve(c.html(shopFrame(shop, 'Thank You', thanks)))
  const product = productAt(pathname + search)
  if (product) {
    const more = Object.hasOwn(extras, pathname) ? extras[pathname]! : ''
    return Promise.resolve(c.html(shopFrame(shop, product.name ?? shop, productPage(product, more))))
  }
  const offers = [...shelves.values()].filter(one => one.url!.startsWith(shopPage(shop, ''))).slice(0, 12)
  const front = html`<h1>New In</h1>
    <ul>
      ${offers.map(tile)}
    </ul>`
  return Promise.resolve(c.html(shopFrame(shop, shop, front)))
})

// Each page sends its form to itself.
pages.post('/shops/:shop/cart', async c => {
  const {email} = await c.req.parseBody()
  const isOrdered = !!email && data.bags.delete(c.req.param('shop'))
  return c.redirect(isOrdered ? 'thanks' : 'cart', 303)
})

pages.post('/shops/:shop/:page', async (c, next) => {
  const shop = c.req.param('shop')
  const {pathname, search} = new URL(c.req.url)
  const product = productAt(pathname + search)
  if (!product) return next()
  data.bags.set(shop, [product, ...bagOf(shop)])
  return c.redirect('cart', 303)
})
