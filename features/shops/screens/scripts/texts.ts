import type {PageScripts} from '@/api/records/checkout'

// These run in the shops' pages. They are texts because a phone's engine keeps no source of functions.

/** Tells whether a thing from one of the big second-hand places is sold or gone. The last match counts. */
export const statusCheck = `setTimeout(() => {
  const texts = selector => Array.from(document.querySelectorAll(selector), one => one.innerHTML.trim())
  const test = name => '[data-testid="' + name + '"]'
  let type = null
  if (texts('.notification__title').includes('Item has been removed')) type = 'UNAVAILABLE'
  if (texts('.c-cell__body').includes('Sold')) type = 'SOLD'
  if (texts(test('invalidUrlError__message')).some(text => text.includes("Sorry, that page doesn't exist.")))
    type = 'UNAVAILABLE'
  if (document.querySelector(test('button__sold'))) type = 'SOLD'
  window.ReactNativeWebView.postMessage(JSON.stringify({itemNotActive: !!type, type}))
}, 1000)
true`

/** Runs the server's script with its jQuery. Both stand in the text itself, since many shops forbid "eval". */
export const serverScript = ({jquery = '', script = ''}: PageScripts) => `setTimeout(() => {
${jquery}
  const begin = () => {
    if (!window.jQuery) return setTimeout(begin, 20)
    jQuery(() => {
      jQuery.noConflict()
${script}
    })
  }
  begin()
}, 10)
true`

/** Tells which product a page shows, from what it says to search engines, else to those who share it. */
export const productScript = `(() => {
  const send = product =>
    window.ReactNativeWebView.postMessage(JSON.stringify(product ? {productViewChecker: true, product} : {product}))
  const meta = name => {
    const tag = document.querySelector('meta[property="' + name + '"]')
    return tag ? tag.content : undefined
  }
  const whole = address => {
    try {
      return address ? new URL(address, location.href).href : undefined
    } catch {
      return undefined
    }
  }
  const first = value => (Array.isArray(value) ? value[0] : value)
  const isProduct = one => !!one && [].concat(one['@type']).includes('Product')
  const records = Array.from(document.querySelectorAll('script[type="application/ld+json"]')).flatMap(tag => {
    try {
      return [].concat(JSON.parse(tag.textContent)).flatMap(one => (one && one['@graph']) || one)
    } catch {
      return []
    }
  })
  const found = records.find(isProduct)
  if (found) {
    const offer = first(found.offers) || {}
    const image = first(found.image)
    const brand = first(found.brand)
    return send({
      url: location.href,
      title: found.name,
      image: whole(image && image.url ? image.url : image),
      priceNormal: offer.price || offer.lowPrice,
      currency: offer.priceCurrency,
      category: found.category,
      size: found.size,
      color: found.color,
      brand: brand && brand.name ? brand.name : brand,
    })
  }
  const price = meta('product:price:amount') || meta('og:price:amount')
  if (!price && !/product/.test(meta('og:type') || '')) return send(null)
  send({
    url: location.href,
    title: meta('og:title') || document.title,
    image: whole(meta('og:image')),
    priceNormal: price,
    currency: meta('product:price:currency') || meta('og:price:currency'),
    brand: meta('product:brand'),
  })
})()
true`

/** Reads the basket at the checkouts of two shops, whose domains are settings. */
export const checkoutScript = (jdSports: string, boohoo: string) => `setTimeout(() => {
  const isAt = (domain, path) => !!domain && location.href.includes(domain + path)
  const send = productsInCart =>
    window.ReactNativeWebView.postMessage(JSON.stringify({productsInCart, page: 'checkout'}))
  const currencyOf = text =>
    /£|GBP/.test(text) ? 'GBP' : /€|EUR/.test(text) ? 'EUR' : /\\$|USD/.test(text) ? 'USD' : null
  const amountOf = text => text.replace(/GBP|EUR|USD|[£€$]/gi, '').trim()
  const picture = address =>
    address ? address.replace(/^\\/\\//, 'https://').replace(/^http:/, 'https:').split('?')[0] : null

  if (isAt(${JSON.stringify(jdSports)}, '/delivery')) {
    const domain = location.href.replace(/^https:\\/\\//, '').split('/')[0]
    const lines = Array.from(document.querySelectorAll('.hVjeog .ewCova'))
    send(lines.map(line => {
      const name = line.querySelector('.bUmrjs')
      const link = name && name.getAttribute('href')
      const image = line.querySelector('.dXmSdO img')
      const prices = Array.from(line.querySelectorAll('.eGETMa > .gjGSSg'), one => one.textContent.trim())
      const isReduced = prices.length === 2
      const isPriced = isReduced ? prices[0] && prices[1] : prices[0]
      return {
        name: name ? name.textContent.trim() : null,
        url: link ? (link.startsWith('/') ? 'https://' + domain + link : link) : null,
        image: picture(image && image.getAttribute('src')),
        price: isPriced ? amountOf(prices[0]) : null,
        sale_price: isPriced && isReduced ? amountOf(prices[1]) : null,
        currency: isPriced ? currencyOf(prices[0]) : null,
      }
    }))
  }
  if (isAt(${JSON.stringify(boohoo)}, '/checkout')) {
    const basket = JSON.parse(document.getElementById('checkout-main').getAttribute('data-basket'))
    send(basket.items.items.map(({productName, link, price, gtmInfo, images}) => ({
      name: productName || null,
      url: link || null,
      price: price?.list?.value || gtmInfo?.price || null,
      sale_price: price?.sales?.value || gtmInfo?.promoPrice || gtmInfo?.salePrice || null,
      image: picture(images?.orderdetails?.[0]?.url),
      currency: price?.list?.currency || null,
    })))
  }
}, 1000)
true`
