/*
 * Sends malformed bodies and paging values to the endpoints that have a handler, all at once and
 * as one member, and collects those that answer with status 500 or without data. Refusals with
 * data pass.
 */
import {fill, type Route} from '@/api/route'
import {routes} from '@/api/routes'
import {call, tokenOf} from '@/testing/server'
import {find} from './router'

const odd = {id: {}, ids: 'x', items: [null], targets: [7], position: -1, email: ['a'], password: 7, access_data: null}

test.each([
  ['nothing', {}, '7'],
  ['fields of the wrong kind', odd, '1'],
  ['a list', [null], '101'],
])('no endpoint breaks on %s', async (_, body, value) => {
  const token = await tokenOf('ada')
  const broken: string[] = []
  const ask = async (method: string, path: string) => {
    const {status, data} = await call(method, path, method === 'GET' ? undefined : body, token)
    if (status === 500 || !data) broken.push(`${method} ${path}`)
  }
  await Promise.all(
    (Object.values(routes) as Route[]).flatMap(({path, answers}) => {
      // One value fills ids and names alike, so a name can be 7 here.
      const filled = fill(path.replace(/\{\w+\}/g, value), {page: 'x', per_page: -3})
      const answered = Object.keys(answers).filter(method => find(method, `/${filled.split('?')[0]}`)?.handler)
      // Logout yields false instead of a request, which Promise.all accepts as it is.
      return answered.map(method => path !== routes.logout.path && ask(method, filled))
    }),
  )
  expect(broken).toEqual([])
})
