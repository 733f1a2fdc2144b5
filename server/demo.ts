import {getConnInfo} from '@hono/node-server/conninfo'
import {Hono} from 'hono'

import {withAddresses} from './addresses'
import {reset} from './data'
import {contacts, library} from './fixtures/device'
import {textOf} from './input'
import {Refusal} from './refusals'
import {publish} from './sockets'
import {streets} from './streets'
import {withUsername} from './records/people'

export const demo = new Hono()

const json = {'Content-Type': 'application/json'}

demo.get('/ip', c => c.json({ip: '127.0.0.1'}))
demo.get('/streets', async c => c.json(await streets()))
demo.get('/photos', c => c.body(withAddresses(library, new URL(c.req.url).origin), 200, json))
demo.get('/contacts', c => c.body(withAddresses(contacts, new URL(c.req.url).origin), 200, json))

// What follows are doors for tests, closed to other machines and to other sites' pages. A site can give its own name
// the address of this machine, so the name under which the request comes counts, too.
demo.use('*', async (c, next) => {
  const {address = ''} = getConnInfo(c).remote
  const {hostname, origin} = new URL(c.req.url)
  const from = c.req.header('Origin')
  const isHere = /^(::ffff:)?127\.|^::1$/.test(address) && /^(localhost|127\.[\d.]+|\[::1\])$/.test(hostname)
  if (!isHere || (from && from !== origin)) throw new Refusal(404, {message: 'There is nothing at this address.'})
  await next()
})
demo.post('/reset', c => {
  reset()
  return c.json({status: 'success'})
})
demo.post('/emit', async c => {
  const sent = await c.req.json<{username?: unknown; event?: unknown; data?: object} | null>().catch(() => null)
  if (!sent) throw new Refusal(400, {message: 'The body cannot be read.'})
  const {username, event, data} = sent
  const member = withUsername(textOf(username))
  if (!member) throw new Refusal(404, {message: 'There is no such member.'})
  // The app's listeners write names with a dot, which says that no prefix belongs before them.
  publish(`user.${member.id}`, textOf(event).replace(/^\./, ''), data ?? {})
  return c.json({status: 'success'})
})
