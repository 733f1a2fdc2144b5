import {Hono} from 'hono'
import {html} from 'hono/html'

/** What the server shows to a browser beside the app itself. */
export const pages = new Hono()

/** A page that looks like the others. */
export const page = (title: string, text: string, more: ReturnType<typeof html> | '' = '') =>
  html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        body {
          font:
            17px/1.6 Georgia,
            serif;
          max-width: 34em;
          margin: 3em auto;
          padding: 0 1.5em;
          color: #1c1c1e;
        }
        h1 {
          font:
            700 1.8em/1.2 Helvetica,
            Arial,
            sans-serif;
        }
        button {
          font:
            600 1em Helvetica,
            Arial,
            sans-serif;
          margin: 0 0.5em 0.5em 0;
          padding: 0.8em 2em;
          border: 0;
          border-radius: 0.6em;
          background: #3d996e;
          color: #fff;
        }
        @media (prefers-color-scheme: dark) {
          body {
            background: #1d1d1f;
            color: #f5f5f5;
          }
        }
      </style>
      <h1>${title}</h1>
      <p>${text}</p>
      ${more}
    </html>`
