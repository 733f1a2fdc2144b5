import {chromium, type BrowserContextOptions, type Page} from '@playwright/test'

import playwright from '@/playwright.config'
import {listen} from '@/server/app'

/** Serves the built site, and opens pages of it at phone size. */
export const openSite = async () => {
  const {url, close} = await listen(0)
  // Ctrl+C is for the script, which ends the browser itself.
  const browser = await chromium.launch({...(await playwright).use?.launchOptions, handleSIGINT: false})
  const openPage = async (options?: BrowserContextOptions) => {
    const viewport = {width: 390, height: 844}
    const context = await browser.newContext({baseURL: url, hasTouch: true, ...options, viewport})
    // The compiler wraps named functions in a helper that pages don't have.
    await context.addInitScript('globalThis.__name = made => made')
    return context.newPage()
  }
  const end = async () => {
    await browser.close()
    await close()
  }
  return {url, browser, openPage, end}
}

/** The requests of a page that wait for an answer. The socket's never end. */
export const unansweredOf = (page: Page) => {
  const waiting = new Set<object>()
  page.on('request', request => !request.url().includes('/socket.io/') && waiting.add(request))
  page.on('requestfinished', request => waiting.delete(request))
  page.on('requestfailed', request => waiting.delete(request))
  return waiting
}
