import {Hono} from 'hono'

import {men} from '@/lib/genders'
import {withUsername} from '../records/people'
import {wordmark} from './brands'
import {cover, cutout, garment, still} from './garments'
import {outfit} from './outfits'
import {portrait, rounded} from './people'
import {banner, square, story, strip} from './posters'
import {uploads} from './uploads'

const face = (username: string) => {
  const gender = withUsername(username)?.genderId
  return portrait(username, gender === men || gender === 163)
}

const drawings: Record<string, (name: string) => string | undefined> = {
  garments: garment,
  cutouts: cutout,
  covers: cover,
  stills: still,
  outfits: outfit,
  people: face,
  faces: username => rounded(face(username)),
  brands: wordmark,
  banners: banner,
  strips: strip,
  squares: square,
  guides: story,
}

/** Pictures that the server draws itself, each from what its address says. */
export const pictures = new Hono()

pictures.route('/uploads', uploads)

pictures.get('/:kind/:file{.+\\.svg}', async (c, next) => {
  const {kind, file} = c.req.param()
  const drawing = Object.hasOwn(drawings, kind) && drawings[kind]!(file.slice(0, -4))
  if (!drawing) return next()
  return c.body(drawing, 200, {'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=3600'})
})
