import {Hono} from 'hono'

import {uploadWith} from '../records/files'

/** What members have sent. */
export const uploads = new Hono()

uploads.get('/:id{\\d+}', c => {
  const found = uploadWith(c.req.param('id'))
  if (!found) return c.notFound()
  return c.body(found.bytes, 200, {'Content-Type': found.type, 'X-Content-Type-Options': 'nosniff'})
})
