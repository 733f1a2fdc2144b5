import {Hono} from 'hono'
import {html} from 'hono/html'
import {readFile} from 'node:fs/promises'

/** What the server shows to a browser beside the app itself. */
export const pages = new Hono()

const fonts = 'node_modules/@expo-google-fonts/outfit'
const typefaces: Record<string, string> = {
  400: `${fonts}/400Regular/Outfit_400Regular.ttf`,
  600: `${fonts}/600SemiBold/Outfit_600SemiBold.ttf`,
}
pages.get('/typefaces/:weight{400|600}', async c => {
  const file = await readFile(typefaces[c.req.param('weight')]!)
  // The app shows pages in frames without an origin, and browsers load no typeface from another one unasked.
  return c.body(file, 200, {'Content-Type': 'font/ttf', 'Access-Control-Allow-Origin': '*'})
})

/** A page that looks like the others, and like the app. Its first button is the main one. */
export const page = (title: string, text: string, more: ReturnType<typeof html> | '' = '') =>
  html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        @font-face {
          font-family: display;
          font-weight: 400;
          src: url(/typefaces/400);
        }
        @font-face {
          font-family: display;
          font-weight: 600;
          src: url(/typefaces/600);
        }
        :root {
          color-scheme: light dark;
          --page: #fff;
          --control: #dfddd6;
          --main: #1c1c1e;
        }
        @media (prefers-color-scheme: dark) {
          :root {
            --page: #1d1d1f;
            --control: #48484a;
            --main: #f5f5f5;
          }
        }
        body {
          box-sizing: border-box;
          max-width: 500px;
          margin: 0 auto;
          padding: 48px 20px;
          font:
            16px/24px display,
            sans-serif;
          color: var(--main);
          background: var(--page);
        }
        h1 {
          margin: 0 0 8px;
          font-size: 30px;
          line-height: 36px;
        }
        p {
          margin: 0 0 24px;
        }
        button {
          display: block;
          width: 100%;
          height: 50px;
          margin-bottom: 10px;
          border: 0;
          border-radius: 5px;
          font: 600 18px display;
          color: var(--main);
          background: var(--control);
        }
        button:first-of-type {
          color: #fff;
          background: #3d996e;
        }
        button:disabled {
          opacity: 0.5;
        }
      </style>
      <h1>${title}</h1>
      <p>${text}</p>
      ${more}
    </html>`
