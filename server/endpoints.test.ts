/*
 * Walks the app's own table of routes, so an endpoint added there is tested without being listed
 * here. Addresses are filled with sample values and matched with the server's router to find those
 * that have a handler. Some tests then send odd input over HTTP and look for failures. The last
 * two call the GET handlers directly, through told, and search the answers for what should stay
 * hidden. They change the shared data, so each has to reset it first.
 */
import {fill, type Query, type Route} from '@/api/route'
import {routes} from '@/api/routes'
import {address, call, tokenOf} from '@/testing/server'
import {data, reset} from './data'
import type {Member} from './fixtures/members'
import {withUsername} from './records/people'
import {Refusal} from './refusals'
import {find} from './router'

/** Every method of every endpoint, with one value for its ids and one for its names. */
const addresses = (id: string, name: string, query: Query = {}) =>
  (Object.entries(routes) as [string, Route][]).flatMap(([key, {path, answers}]) => {
    // Only the square brackets go, and what they enclose stays in the address. Ids must be filled
    // before names, because the last pattern would match {id} as well: with 7 and x, {id2}/{name}
    // becomes 7/x.
    const whole = path
      .replace(/[[\]]/g, '')
      .replace(/\{id\d?\}/g, id)
      .replace(/\{\w+\}/g, name)
    return Object.keys(answers).map(method => [method, fill(whole, query), key] as const)
  })
const handlerOf = (method: string, path: string) => find(method, `/${path.split('?')[0]}`)?.handler

/** Those that answer. */
const answered = (id: string, name: string, query: Query) =>
  addresses(id, name, query).filter(([method, path, key]) => handlerOf(method, path) && key !== 'logout')

/** Nothing in the app asks for these. */
const silent = [
  'POST userBio',
  'POST userGender',
  'POST log',
  'POST shareBrowserLog',
  'GET getWidgetHome',
  'POST votesFeedItems',
  'GET getSearchHistories',
  'POST addFoundHistories',
  'DELETE removeStripeCard',
  'POST getCouponCode',
  'GET getOwner',
  'GET testServerError',
  'GET testTimeout',
  'GET categoryQuestions',
]
test('whatever the app asks for has an answer', () => {
  const missing = addresses('7', 'x').filter(([method, path]) => !handlerOf(method, path))
  // The lists must be equal, so the test also fails when a silent endpoint gains a handler, or
  // when the order of the routes changes.
  expect(missing.map(([method, , key]) => `${method} ${key}`)).toEqual(silent)
})

const odd = {id: {}, ids: 'x', items: [null], targets: [7], position: -1, email: ['a'], password: 7, access_data: null}
const trap = '__proto__'
const sorted = {sort: trap, sort_by: trap, type: trap, side: trap, statuses: trap, key: trap}

/**
 * Each of these fields is sent as an object whose toString and valueOf are the number 1. It
 * survives JSON, but String() throws on it, so a handler has to look at the type first, as textOf
 * does.
 */
const forged = 'id message text name comment username to type phrase position quantity price item_id email'.split(' ')

test.each([
  ['nothing', {}, ['7', '7']],
  ['fields of the wrong kind', odd, ['1', '1']],
  ['a list', [null], ['101', '101']],
  ['values that are no text', Object.fromEntries(forged.map(name => [name, {toString: 1, valueOf: 1}])), ['1', '1']],
  ['names that every object has', {key: 'WARDROBE_DEFAULT_SORT', value: trap, accessToken: 'any'}, ['103', trap]],
] as const)('no endpoint breaks on %s', async (_, body, [id, name]) => {
  const token = await tokenOf('ada')
  const broken: string[] = []
  const ask = async ([method, path]: readonly [string, string, string]) => {
    const answer = await call(method, path, method === 'GET' ? undefined : body, token)
    // A refusal such as 404 or 422 counts as an answer, as long as it carries data.
    if (answer.status === 500 || !answer.data) broken.push(`${method} ${path}`)
  }
  const query = {page: 'x', per_page: -3, ...(name === trap && sorted)}
  await Promise.all(answered(id, name, query).map(ask))
  expect(broken).toEqual([])
})

// The last name is a cut-off percent sequence, on which decodeURIComponent throws.
test.each(['constructor', '__proto__', 'dress-constructor', 'dress-__proto__-constructor', '%E0%A4%A'])(
  'no picture breaks on the name "%s"',
  async name => {
    const kinds = ['garments', 'cutouts', 'covers', 'outfits', 'people', 'brands', 'banners', 'guides', name]
    const ask = async (kind: string) => (await fetch(`${address()}/pictures/${kind}/${name}.svg`)).status
    expect(await Promise.all(kinds.map(ask))).not.toContain(500)
  },
)

/** What the server tells some people about a thing or a member, by address. */
const told = async (people: (Member | undefined)[], ids: string[], name: string, query: Query) => {
  const all: [string, string][] = []
  // The large per_page keeps a hidden thing from going unnoticed on a later page.
  const paths = ids.flatMap(id => answered(id, name, {per_page: 500, item_id: id, ...query}))
  for (const [method, path] of paths.filter(([one]) => one === 'GET')) {
    // The base only lets URL parse a relative path and gives it the leading slash; nothing is sent
    // there.
    const {pathname, searchParams} = new URL(path, 'http://here')
    const {handler, params, open, key} = find(method, pathname)!
    // An undefined person is a visitor who is not logged in, and is tried only on open routes.
    for (const me of people.filter(one => one || open)) {
      // Starting from a promise turns a handler's synchronous throw into a rejection, too. A
      // Refusal becomes true, which holds no names, while any other error fails the test.
      const answer = await Promise.resolve({params, query: searchParams, body: {}, me, header: () => undefined})
        .then(handler)
        .catch((error: unknown) => error instanceof Refusal || Promise.reject(error))
      all.push([key, JSON.stringify(answer) ?? ''])
    }
  }
  return all
}

test('what its owner hides leaves the server for nobody else', async () => {
  reset()
  const [kay, eve] = ['kay', 'eve'].map(withUsername)
  const hidden = {name: 'Hidden thing', visibility: 'PRIVATE' as const}
  // Kay's own things keep their names, so the shared name in an answer can only come from
  // something hidden.
  for (const one of [...data.items, ...data.boards, ...data.wishlists])
    if (one.ownerId !== kay?.id) Object.assign(one, hidden)
  for (const one of data.wall) Object.assign(one, {...hidden, post: one.post && {...one.post, ...hidden}})

  const all = await told([kay, eve, undefined], ['103', '401'], 'tom', {username: 'gia'})
  expect(all.filter(([, answer]) => answer.includes(hidden.name))).toEqual([])
})

test('who is blocked finds nothing that leads to whoever has blocked them, but for what the two said', async () => {
  reset()
  const [ada, mona] = ['ada', 'mona'].map(withUsername)
  data.blocks.push({from: mona!.id, to: ada!.id})
  const all = await told([ada], ['103', String(mona!.id)], 'mona', {username: 'mona'})
  // Finds the username as a whole JSON string, or in bold as deed writes it, in either case of
  // letters.
  const leaks = all.filter(([, answer]) => /"mona"|<b>mona</i.test(answer)).map(([key]) => key)
  expect(leaks.filter(key => !key.startsWith('chat'))).toEqual([])
})
