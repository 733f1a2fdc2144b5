import {withUsername} from '../records/people'
import {pages} from './page'

// A member's shared link opens the app on their profile.
pages.on('GET', ['/:username', '/users/:username'], (c, next) => {
  const member = withUsername(c.req.param('username') ?? '')
  return member ? Promise.resolve(c.redirect(`/userRedirect/${encodeURIComponent(member.username)}`)) : next()
})
