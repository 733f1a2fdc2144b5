import {Hono} from 'hono'

import {data} from '../data'

/** What members have sent. */
export const uploads = new Hono()

uploads.get('/:word', c => {
  const found = data.uploads.find(({word}) => word === c.req.param('word'))
  if (!found) return c.notFound()
  return c.body(found.bytes, 200, {'Content-Type': found.type, 'X-Content-Type-Options': 'nosniff'})
})
