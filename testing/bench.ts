import {chromium, devices, type Browser, type Page} from '@playwright/test'
import {execFileSync} from 'node:child_process'

import {signIn} from '@/e2e/signIn'
import playwright from '@/playwright.config'

// Measures the site as people get it: minified, opened cold, at phone size. The figures guide; nothing fails.

const runs = 5
const stored = 3_000
const footer = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', {name})

const garment = (page: Page) => page.getByRole('button', {name: /dress|coat/}).first()

const median = (numbers: number[]) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)]!
const report = (name: string, numbers: number[], unit: string) =>
  console.log(`${name.padEnd(58)} ${Math.round(median(numbers))} ${unit}`)

const open = async (browser: Browser, url: string) => {
  const context = await browser.newContext({...devices['Pixel 7'], baseURL: url, viewport: {width: 390, height: 844}})
  const page = await context.newPage()
  // The compiler wraps named functions in a helper that pages don't have.
  await page.addInitScript('globalThis.__name = made => made')
  await page.addInitScript(watch)
  return page
}

/** Runs in the page before its own scripts. */
const watch = () => {
  type Fiber = {flags: number; tag: number; child: Fiber | null; sibling: Fiber | null; alternate: Fiber | null}
  const seen = {blocked: 0, redrawn: 0}
  Object.assign(window, {seen})
  new PerformanceObserver(list => {
    for (const {duration} of list.getEntries()) seen.blocked += duration - 50
  }).observe({type: 'longtask', buffered: true})

  // React tells this hook of each change; a component that ran carries the first flag.
  const count = (now: Fiber, before: Fiber | null) => {
    if (before && now.tag !== 5 && now.flags & 1) seen.redrawn++
    if (now.child === before?.child) return
    for (let child = now.child; child; child = child.sibling) count(child, child.alternate)
  }
  Object.assign(window, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberUnmount: () => {},
      onCommitFiberRoot: (_: number, {current}: {current: Fiber}) => count(current, current.alternate),
    },
  })
}

const figure = (page: Page, name: 'blocked' | 'redrawn') =>
  page.evaluate(which => (window as unknown as {seen: Record<string, number>}).seen[which]!, name)

/** How long a first visit waits: nothing comes from the browser's cache. */
const startTime = async (page: Page, control: string) => {
  const client = await page.context().newCDPSession(page)
  await client.send('Network.enable')
  await client.send('Network.setCacheDisabled', {cacheDisabled: true})
  const start = Date.now()
  await page.goto('/')
  await page.getByRole('button', {name: control}).first().waitFor()
  const time = Date.now() - start
  await client.detach()
  return time
}

const coldStart = async (browser: Browser, url: string) => {
  const page = await open(browser, url)
  const time = await startTime(page, 'Log In')
  const script = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({initiatorType}) => initiatorType === 'script')
      .reduce((sum, {encodedBodySize}) => sum + encodedBodySize / 1000, 0),
  )
  const blocked = await figure(page, 'blocked')
  const client = await page.context().newCDPSession(page)
  const heap = (await client.send('Runtime.getHeapUsage')).usedSize / 1e6
  await page.context().close()
  return {time, script, blocked, heap}
}

/** Signs ada in and gives her thousands of items, as if the device had kept them. */
const withItems = async (page: Page) => {
  await signIn(page, 'ada')
  const empty = await startTime(page, 'Profile')
  await footer(page, 'Profile').click()
  await garment(page).waitFor()
  await page.waitForFunction(() => localStorage.getItem('auth/wardrobeOnMe')?.includes('"name"'))
  await page.goto('/demo/ip')
  await page.evaluate(total => {
    const key = 'auth/wardrobeOnMe'
    const kept = JSON.parse(sessionStorage.getItem(key)!) as {items: {id: number}[]; info: object}
    const items = Array.from({length: total}, (_, at) => ({...kept.items[at % kept.items.length]!, id: 50_000 + at}))
    const info = {current_page: 1, page_count: total, total_items: total, total_pages: 1}
    sessionStorage.setItem(key, JSON.stringify({...kept, items, info}))
  }, stored)
  return {empty, full: await startTime(page, 'Profile')}
}

/** What the grid does while it rushes by as fast as a finger can fling it. */
const fling = (page: Page) =>
  page.evaluate(async () => {
    // Nothing in the page is as long as the grid.
    const grid = [...document.querySelectorAll('div')].reduce((longest, one) =>
      one.scrollHeight > longest.scrollHeight ? one : longest,
    )
    const {left, top, height} = grid.getBoundingClientRect()
    const isTile = (y: number) => !!document.elementFromPoint(left + 70, y)?.closest('button')
    // Two points, for one may lie between two tiles.
    const isBlank = (y: number) => !isTile(y) && !isTile(y + 10)

    const frame = () => new Promise<number>(requestAnimationFrame)
    const frames = 300
    let [late, blank] = [0, 0]
    grid.scrollTop = 600
    for (let at = 0, last = await frame(); at < frames; at++) {
      grid.scrollTop += 50
      const now = await frame()
      if (now - last > 25) late++
      if ([top + 20, top + height / 2, top + height - 20].some(isBlank)) blank++
      last = now
    }
    // Screens below stay mounted, out of sight; each has its menu.
    const nodes = document.querySelectorAll(':not([aria-hidden=true]:has(nav) *)').length
    return {late: (100 * late) / frames, blank: (100 * blank) / frames, nodes}
  })

const main = async () => {
  console.log('Building the minified site …')
  const args = ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', 'dist-release']
  execFileSync(process.execPath, args, {stdio: ['ignore', 'ignore', 'inherit']})
  process.env.SITE = 'dist-release'
  const {listen} = await import('@/server/app')
  const {url, close} = await listen(0)
  const browser = await chromium.launch((await playwright).use?.launchOptions)

  const cold: Awaited<ReturnType<typeof coldStart>>[] = []
  const members: {empty: number; full: number; redrawn: number; late: number; blank: number; nodes: number}[] = []
  for (let run = 0; run < runs; run++) {
    cold.push(await coldStart(browser, url))

    const page = await open(browser, url)
    const times = await withItems(page)
    await footer(page, 'Profile').click()
    await garment(page).waitFor()
    await page.waitForLoadState('networkidle')
    const before = await figure(page, 'redrawn')
    await page.request.post('/demo/emit', {data: {username: 'ada', event: 'new-price-alert', data: {count: run + 1}}})
    await page.waitForTimeout(500)
    const redrawn = (await figure(page, 'redrawn')) - before
    members.push({...times, redrawn, ...(await fling(page))})
    await page.context().close()
  }

  report(
    'Script before the first control, compressed',
    cold.map(({script}) => script),
    'KB',
  )
  report(
    'First control visible',
    cold.map(({time}) => time),
    'ms',
  )
  report(
    'Main thread blocked until then',
    cold.map(({blocked}) => blocked),
    'ms',
  )
  report(
    'JavaScript heap',
    cold.map(({heap}) => heap),
    'MB',
  )
  report(
    'Signed in: first control, nothing kept',
    members.map(({empty}) => empty),
    'ms',
  )
  report(
    `Signed in: first control, ${stored} items kept`,
    members.map(({full}) => full),
    'ms',
  )
  report(
    'Components redrawn when a counter changes',
    members.map(({redrawn}) => redrawn),
    '',
  )
  report(
    `Late frames while ${stored} tiles are flung`,
    members.map(({late}) => late),
    '%',
  )
  report(
    'Frames with a blank place in the grid',
    members.map(({blank}) => blank),
    '%',
  )
  report(
    'DOM nodes then, without the screens below',
    members.map(({nodes}) => nodes),
    '',
  )

  await browser.close()
  await close()
}

main().catch((error: Error) => {
  console.error(error)
  process.exit(1)
})
