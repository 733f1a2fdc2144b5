import {expect, type Page} from '@playwright/test'

import {signIn} from './signIn'
import {test} from './test'

const openProfile = (page: Page) => page.getByRole('button', {name: 'Profile', exact: true}).click()

/** Scrolls through the wardrobe and notes what stands where; a tile that shows twice has two places. */
const readWardrobe = async (page: Page, count: number) => {
  const found = new Map<string, string>()
  const note = async () => {
    const tiles = await page.getByText('Show Listings Only').evaluate(start => {
      let list = start.parentElement!
      while (list.scrollHeight <= list.clientHeight || getComputedStyle(list).overflowY !== 'auto')
        list = list.parentElement!
      const top = list.getBoundingClientRect().top - list.scrollTop
      return [...list.querySelectorAll('[role=button][aria-selected]')].map(tile => {
        const {x, y} = tile.getBoundingClientRect()
        return [`${Math.round(x)} ${Math.round(y - top)}`, tile.getAttribute('aria-label')!] as const
      })
    })
    for (const [place, name] of tiles) found.set(place, name)
  }
  await page.mouse.move(195, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 350)
    await note()
    expect(found.size).toBeGreaterThanOrEqual(count)
  }).toPass({intervals: [100]})
  return [...found.values()]
}

test('the own wardrobe shows page by page, each item once, also when the app was closed in between', async ({page}) => {
  await signIn(page, 'ada')
  const pages: (string | null)[] = []
  page.on('request', request => {
    const {pathname, searchParams} = new URL(request.url())
    if (pathname.endsWith('/wardrobes/me')) pages.push(searchParams.get('page'))
  })
  await page.goto('/')
  await openProfile(page)
  await expect(page.getByRole('button', {name: '40 Items'})).toBeVisible()
  await readWardrobe(page, 30)
  await expect.poll(() => page.evaluate(() => localStorage['auth/wardrobeOnMe'])).toContain('"current_page":2')

  await page.reload()
  await openProfile(page)
  const names = await readWardrobe(page, 40)
  expect(names).toHaveLength(40)
  expect(new Set(names).size).toBe(40)
  expect(pages).toEqual(['1', '2', '3'])
})
