import {html} from 'hono/html'

/** What somebody did, as HTML that shows who it was in bold. Whatever members typed stays text. */
export const deed = (username: string, done: string) => String(html`<b>${username}</b> ${done}`)
