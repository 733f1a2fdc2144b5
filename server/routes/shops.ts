import {readFileSync} from 'node:fs'

import type {GoneStatus} from '@/api/records/shops'
import {data} from '../data'
import {alterations, excludedUrl, hollin, returnsBrands, sorrelby, testUrls, tidlow} from '../fixtures/shops'
import type {Member} from '../fixtures/members'
import {check, choice, textOf} from '../input'
import {keepPayment, sheetOf} from '../records/payments'
import {detailsOf, productAt, productNamed, variantsOf} from '../records/shops'
import {alertOn, wishesFor} from '../records/wishes'
import {existing} from '../refusals'
import {ok, on, onOpen, type Call} from '../router'

const jquery = readFileSync('node_modules/jquery/dist/jquery.slim.min.js', 'utf8')
/** Reads the basket of the shops that this server plays. */
const script = `
const lines = jQuery('[data-basket-line]').get()
if (lines.length) window.ReactNativeWebView.postMessage(JSON.stringify({
  page: 'cart',
  productsInCart: lines.map(line => JSON.parse(line.dataset.basketLine)),
}))`
onOpen('getPageScripts', {GET: () => ({jquery, script})})

const detailsFor = (me: Member | undefined, url: unknown, ref: string, isSimple: boolean) => {
  const product = existing(productAt(textOf(url)) ?? productNamed(ref), 'product')
  const items = isSimple ? [detailsOf(product)] : variantsOf(product)
  return {items: items.map(one => ({...one, ...wishesFor(me, {product: {id: one.id ?? '', url: one.link}})}))}
}
onOpen('getShopProductDetails', {
  POST: ({params: {ref}, body: {url, simple}, me}) => detailsFor(me, url, ref, !!simple),
})
const inCart = ({query, me}: Pick<Call, 'query'> & {me?: Member}) =>
  detailsFor(me, query.get('url'), textOf(query.get('id')), query.get('simple') === 'true')
onOpen('getProductCart', {GET: inCart, POST: inCart})

onOpen('searchProduct', {
  GET: ({query, me}) => {
    const product = existing(productAt(textOf(query.get('url'))), 'product')
    const id = product.brand_id
    const brand =
      id === undefined ? undefined : {id, name: product.brand_name, favorite: !!me?.brands.includes(Number(id))}
    const alert = alertOn(me, {product})
    return {
      id: product.id,
      type: product.type,
      brand,
      actions: {price_alert: true, wishlist: true},
      price_alert: alert && {type: alert.type},
    }
  },
})

const ends: Record<string, GoneStatus> = {SOLD: 'SOLD', UNAVAILABLE: 'UNAVAILABLE'}
onOpen('markItem', {
  POST: ({body}) => {
    const status = choice(ends, body.set_status)
    check({set_status: !status && 'This status does not exist.'})
    const {url} = existing(productAt(textOf(body.url)), 'product')
    data.gone.set(url!, status!)
    return ok
  },
})

onOpen('browserHistories', {
  POST: ({body: {domain, cart, products}, me}) => {
    check({products: !Array.isArray(products) && 'Please name the products.'})
    data.histories.push({by: me?.id, domain: textOf(domain), isCart: cart === 1, products: products as unknown[]})
    return ok
  },
  DELETE: ({query, me}) => {
    const domain = textOf(query.get('domain'))
    data.histories = data.histories.filter(one => one.by !== me?.id || one.domain !== domain)
    return ok
  },
})

on('getTidlow', {GET: () => ({items: tidlow})})
on('getSorrelby', {GET: () => ({items: sorrelby})})
on('getHollin', {GET: () => ({items: hollin})})
on('getAlterations', {GET: () => alterations})

on('getReturnsBrands', {
  GET: async ({me, query}) => {
    const phrase = textOf(query.get('phrase')).toLowerCase()
    // The answer to the first letter comes after that to the second.
    if (phrase === 'n') await new Promise(done => setTimeout(done, 2000))
    const mine = new Set(data.items.filter(({ownerId}) => ownerId === me.id).map(({brand}) => brand?.id))
    return {
      items: returnsBrands
        .filter(({name}) => name.toLowerCase().includes(phrase))
        .map(({id, name, logo}) => ({
          id,
          name,
          logo,
          wardrobe: mine.has(id),
          returns: [{new_url: '/outside/new-return', track_url: '/outside/track-return'}],
        })),
    }
  },
})

on('getBrowserTestUrls', {GET: () => testUrls})
on('getBrowserTestUrlsNotVerified', {GET: () => [excludedUrl]})
onOpen('clearAdminJsProductViewErrors', {POST: () => ok})

on('createTestPayment', {
  POST: ({body, me}) => {
    const amount = Number(body.amount)
    check({amount: !(amount > 0) && 'The amount is not valid.'})
    return sheetOf(keepPayment(me, {target: 'orders', targetIds: [], isSheet: true}, amount / 100))
  },
})
