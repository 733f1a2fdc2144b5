import {expect, type Page} from '@playwright/test'

import {checkoutScript, productScript, serverScript, statusCheck} from '@/features/shops/screens/scripts/texts'
import {test} from './test'

/** Runs a script in a page of some shop, and gives what it sends. */
const sent = async (page: Page, url: string, body: string, script: string) => {
  await page.route(url, route =>
    route.fulfill({contentType: 'text/html; charset=utf-8', body: `<!doctype html>${body}`}),
  )
  await page.goto(url)
  await page.evaluate(() => {
    const sent = new Promise(resolve => {
      Object.assign(window, {ReactNativeWebView: {postMessage: (data: string) => resolve(JSON.parse(data))}})
    })
    Object.assign(window, {sent})
  })
  await page.addScriptTag({content: script})
  return page.evaluate(() => (window as unknown as {sent: unknown}).sent)
}
const shop = 'https://shop.example.test'

const removed = '<p class="notification__title"> Item has been removed </p>'
const sold = '<p class="c-cell__body"> Sold </p>'
const missing = `<p data-testid="invalidUrlError__message">Sorry, that page doesn't exist. Try another.</p>`
const soldButton = '<button data-testid="button__sold">Sold</button>'
const statuses: [string, string | null][] = [
  [removed, 'UNAVAILABLE'],
  ['<p class="notification__title">Item has been removed.</p>', null],
  [sold, 'SOLD'],
  [sold + missing, 'UNAVAILABLE'],
  [removed + soldButton, 'SOLD'],
]
test('a page of a second-hand place tells whether its thing is sold or gone', async ({page}) => {
  for (const [at, [body, type]] of statuses.entries())
    expect(await sent(page, `${shop}/${at}`, body, statusCheck), body).toEqual({itemNotActive: !!type, type})
})

const ld = (record: object) => `<script type="application/ld+json">${JSON.stringify(record)}</script>`
const products: [string, object | null][] = [
  [
    ld({
      '@graph': [{'@type': 'WebPage'}, {'@type': ['Product'], name: 'Coat', image: ['/a.png'], offers: [{price: 9}]}],
    }),
    {title: 'Coat', image: `${shop}/a.png`, priceNormal: 9},
  ],
  ['<meta property="og:type" content="product"><meta property="og:title" content="Hat">', {title: 'Hat'}],
  ['<script type="application/ld+json">{</script><meta property="og:title" content="News">', null],
]
test('a page’s product is read from what it tells others', async ({page}) => {
  for (const [at, [body, product]] of products.entries()) {
    const url = `${shop}/${at}`
    const message = product ? {productViewChecker: true, product: {url, ...product}} : {product}
    expect(await sent(page, url, body, productScript), body).toEqual(message)
  }
})

test('the server’s script gets its jQuery, and the page keeps its own $', async ({page}) => {
  const script = 'ReactNativeWebView.postMessage(JSON.stringify([jQuery.mine, $])) // the end'
  const jquery = 'window.jQuery = done => done(); jQuery.mine = 1; jQuery.noConflict = () => {} // the end'
  expect(await sent(page, shop, '<script>var $ = 7</script>', serverScript({jquery, script}))).toEqual([1, 7])
})

const jdLine = (name: string, ...prices: string[]) => `<div class="ewCova"><a class="bUmrjs" href="/p/1"> ${name} </a>
  <div class="dXmSdO"><img src="//img.example.test/1.png?w=9"></div>
  <div class="eGETMa">${prices.map(price => `<b class="gjGSSg">${price}</b>`).join('')}</div></div>`
const basket = {
  items: {
    items: [
      {productName: 'Top', link: `${shop}/top`, price: {list: {value: 20, currency: 'GBP'}, sales: {value: 15}}},
      {productName: 'Hat', gtmInfo: {price: 8, salePrice: 6}, images: {orderdetails: [{url: 'http://a.test/1.png'}]}},
    ],
  },
}
const line = {name: 'Shoe', url: `${shop}/p/1`, image: 'https://img.example.test/1.png', currency: 'GBP'}

test('the baskets of two checkouts are read', async ({page}) => {
  const both = `<div class="hVjeog">${jdLine('Shoe', '£20.00')}${jdLine('Shoe', '£30.00', '£20.00')}</div>`
  expect(await sent(page, `${shop}/delivery`, both, checkoutScript('shop.example.test', ''))).toEqual({
    page: 'checkout',
    productsInCart: [
      {...line, price: '20.00', sale_price: null},
      {...line, price: '30.00', sale_price: '20.00'},
    ],
  })
  const main = `<div id="checkout-main" data-basket='${JSON.stringify(basket)}'></div>`
  expect(await sent(page, `${shop}/checkout`, main, checkoutScript('', 'shop.example.test'))).toEqual({
    page: 'checkout',
    productsInCart: [
      {name: 'Top', url: `${shop}/top`, price: 20, sale_price: 15, image: null, currency: 'GBP'},
      {name: 'Hat', url: null, price: 8, sale_price: 6, image: 'https://a.test/1.png', currency: null},
    ],
  })
})
