import type {Page, Request, Route} from '@playwright/test'
import {createHash} from 'node:crypto'

import {screens} from '@/app/routes'
import {signIn} from '@/e2e/signIn'
import {reset} from '@/server/data'
import {stateOf, type Control} from './stateOf'
import {openSite, unansweredOf} from './site'

// Uses the app at random, like somebody in a hurry with a bad connection, and tells what breaks. `npm run walk 2000 7`
// takes 2000 steps and begins with seed 7. Each round starts on the server's first day with the next seed, so the seed
// printed beside a finding brings it back.

const [stepsWanted = 1000, firstSeed = 1] = process.argv.slice(2).map(Number)
const round = 250
const patience = 20_000
const faultyShare = 0.1
const member = 'ada'
const typed = ['', 'coat', '0', '-3', '9,99', 'ada@example.test', '👗 "<i>a</i>" & b', 'very '.repeat(100)]

const later = (time: number) => new Promise<void>(resolve => setTimeout(resolve, time))

const faults: [name: string, answer: (route: Route) => Promise<void>][] = [
  ['server error', route => route.fulfill({status: 500, json: {message: 'Something went wrong!'}})],
  ['refusal', route => route.fulfill({status: 422, json: {message: 'No.', errors: {name: ['Not this one.']}}})],
  [
    'page in place of data',
    route => route.fulfill({contentType: 'text/html', body: '<p>Please log in to the Wi-Fi</p>'}),
  ],
  ['empty answer', route => route.fulfill({contentType: 'application/json', body: ''})],
  ['lost connection', route => route.abort()],
  ['late answer', route => later(3000).then(() => route.continue())],
]

/** A number from 0 to 1 that only the words decide. */
const chanceOf = (...words: unknown[]) => createHash('sha1').update(words.join(' ')).digest().readUInt32BE() / 2 ** 32

const walked = {steps: 0, faults: 0}
const findings = new Map<string, number>()
let isStopped = false
process.once('SIGINT', () => (isStopped = true))

const walk = async (openPage: () => Promise<Page>, url: string, seed: number, steps: number) => {
  reset()
  const page = await openPage()
  const context = page.context()
  const trail: string[] = []
  let step = 0
  let drawn = 0
  const random = () => chanceOf(seed, step, drawn++)
  const oneOf = <One>(all: readonly One[]) => all[Math.floor(random() * all.length)]!

  /** Prints the first findings of a kind with the way there, and counts the others. */
  const tell = (kind: string, what: string) => {
    const key = `${kind}: ${what.split('\n')[0]!.replace(/\d+/g, '#').slice(0, 150)}`
    const times = (findings.get(key) ?? 0) + 1
    findings.set(key, times)
    if (times < 3)
      console.log(`\n${kind} (seed ${seed}, step ${step}): ${what.slice(0, 1500)}\n  ${trail.slice(-8).join('\n  ')}`)
  }

  const unanswered = unansweredOf(page)
  const injected = new WeakSet<Request>()
  // Only a refusal or a way out may end the sign-in.
  let mayEnd = false
  let isBroken = false
  page.on('pageerror', ({stack, message}) => {
    isBroken = true
    tell('uncaught error', stack ?? message)
  })
  page.on('crash', () => tell('crash', 'the page has crashed'))
  page.on('console', message => {
    // What the browser says of lost requests is no fault of the app.
    if (message.type() === 'error' && !message.text().startsWith('Failed to load'))
      tell('console error', message.text())
  })
  page.on('response', answer => {
    const request = answer.request()
    if (answer.status() >= 500 && !injected.has(request)) tell('server error', `${request.method()} ${answer.url()}`)
    if ([401, 403].includes(answer.status()) || /log-?out|sign/.test(answer.url())) mayEnd = true
  })
  page.on('dialog', dialog => void dialog.accept().catch(() => {}))
  page.on('filechooser', () => {})
  context.on('page', other => void other.close().catch(() => {}))

  const asked = new Map<string, number>()
  await context.route('**', async route => {
    const request = route.request()
    const {origin, pathname} = new URL(request.url())
    if (origin !== url) return route.abort()
    const name = `${request.method()} ${pathname}`
    const times = (asked.get(name) ?? 0) + 1
    asked.set(name, times)
    if (!pathname.startsWith('/api/') || chanceOf(seed, name, times) >= faultyShare) return route.continue()
    const [fault, answer] = faults[Math.floor(chanceOf(times, name, seed) * faults.length)]!
    injected.add(request)
    walked.faults++
    trail.push(`      ${name}: ${fault}`)
    // The page may have gone meanwhile.
    await answer(route).catch(() => {})
  })

  const enter = async () => {
    await signIn(page, member)
    await page.goto('/')
    mayEnd = false
  }

  const used = new Map<string, number>()
  /** The one of a few that was pressed least: else the menu would take most presses. */
  const pick = (controls: Control[]) => {
    const usesOf = ({name}: Control) => used.get(name) ?? 0
    const control = [oneOf(controls), oneOf(controls), oneOf(controls)].reduce((a, b) =>
      usesOf(b) < usesOf(a) ? b : a,
    )
    used.set(control.name, usesOf(control) + 1)
    return control
  }

  const act = async (controls: Control[]) => {
    const say = (what: string) => void trail.push(`${step}. ${what}`)
    const dice = random()
    const fields = controls.filter(({isField}) => isField)
    if (dice < 0.03) {
      say('reload')
      return void (await page.reload())
    }
    if (dice < 0.08) {
      const name = oneOf(Object.keys(screens))
      say(`follow a link to ${name}`)
      return void (await page.goto(`/${name}/?push=1`))
    }
    if (dice < 0.17) {
      say('go back')
      return page.evaluate(() => history.back())
    }
    if (dice < 0.27) {
      const way = oneOf([-600, 300, 900, 2000])
      say(`scroll by ${way}`)
      await page.mouse.move(195, 450)
      return page.mouse.wheel(0, way)
    }
    if (fields.length && dice < 0.45) {
      const {name, x, y} = oneOf(fields)
      const text = oneOf(typed)
      say(`write "${text.slice(0, 20)}" into "${name}"`)
      await page.mouse.click(x, y)
      await page.keyboard.press('ControlOrMeta+a')
      await page.keyboard.insertText(text)
      return random() < 0.3 ? page.keyboard.press('Enter') : undefined
    }
    if (!controls.length) return say('find nothing to press')
    const {name, x, y} = pick(controls)
    const clickCount = random() < 0.1 ? 2 : 1
    say(`press "${name}"${clickCount === 2 ? ' twice' : ''}`)
    await page.mouse.click(x, y, {clickCount})
  }

  type State = ReturnType<typeof stateOf>
  const look = async () => {
    await page.waitForLoadState('domcontentloaded')
    return page.evaluate(stateOf)
  }
  /** Whether something stays so although every answer has come long ago. */
  const stays = async (isSo: (state: State) => boolean) => {
    for (let quietSince = Date.now(); Date.now() - quietSince < patience; await later(300)) {
      if (unanswered.size) quietSince = Date.now()
      if (isStopped || !isSo(await look())) return false
    }
    return true
  }

  const judge = async () => {
    const state = await look()
    if (!state.isApp) return void (await page.goto('/'))
    if (state.nonsense) tell('nonsense', state.nonsense)
    if (!state.isSignedIn) {
      if (!mayEnd) tell('sign-in lost', 'nobody was refused, and nobody left')
      return enter()
    }
    if (state.isBlank && (await stays(({isBlank}) => isBlank))) tell('blank screen', 'only the menu is to be seen')
    const {spinner} = state
    if (spinner && (await stays(now => now.spinner === spinner))) {
      tell('endless spinner', spinner)
      await page.goto('/')
    }
  }

  await enter()
  for (step = 1; step <= steps && !isStopped; step++) {
    drawn = 0
    walked.steps++
    try {
      await act((await look()).controls)
      await later(50 + random() * 200)
      await judge()
      if (isBroken) await page.goto('/')
      isBroken = false
    } catch (error) {
      // A page that is being left answers no questions.
      const {message} = error as Error
      if (!/navigat|context was destroyed|ERR_ABORTED/i.test(message)) tell('failed step', message)
    }
  }
  await context.close()
}

const main = async () => {
  const {url, openPage, end} = await openSite()
  try {
    for (let seed = firstSeed, left = stepsWanted; left > 0 && !isStopped; seed++, left -= round)
      await walk(openPage, url, seed, Math.min(left, round))
  } finally {
    await end()
  }
  console.log('')
  for (const [what, times] of findings) console.log(`${String(times).padStart(4)} × ${what}`)
  console.log(`${walked.steps} steps with ${walked.faults} lost or wrong answers: ${findings.size} kinds of findings`)
  process.exitCode = findings.size ? 1 : 0
}

main().catch((error: Error) => {
  console.error(error)
  process.exit(1)
})
