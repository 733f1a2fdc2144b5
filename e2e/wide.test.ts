import {expect, type Locator} from '@playwright/test'

import {test} from './test'

test.use({member: 'ada', viewport: {width: 1280, height: 800}, colorScheme: 'dark'})

const sides = async (shown: Locator) => {
  const {x, width} = (await shown.boundingBox())!
  return [x, x + width]
}

test('in a wide window the app is a column, with its sheets, and the wheel moves it from beside', async ({page}) => {
  await page.goto('/')
  const menu = page.getByRole('navigation')
  await expect(menu).toBeVisible()
  expect(await sides(menu)).toEqual([390, 890])

  await menu.getByRole('button', {name: 'Add'}).click()
  const sheet = page.getByRole('dialog')
  await expect(sheet).toBeVisible()
  expect(await sides(sheet)).toEqual([390, 890])
  await page.getByRole('button', {name: 'Close'}).click({position: {x: 10, y: 10}})
  await expect(sheet).toBeHidden()

  const heading = page.getByRole('heading', {name: 'Suggested For You'})
  await expect(heading).toBeInViewport()
  await page.mouse.move(1200, 400)
  await page.mouse.wheel(0, 1000)
  await expect(heading).not.toBeInViewport()
})

test('the page wears the theme of the last visit before any script has arrived', async ({page}) => {
  await page.evaluate(() => (localStorage['auth/colorTheme'] = '{"theme":"light"}'))
  await page.route(/\.js$/, route => route.abort())
  await page.goto('/')
  const ground = (name: string) => page.locator(name).evaluate(one => getComputedStyle(one).backgroundColor)
  expect(await ground('#root')).toBe('rgb(255, 255, 255)')
  await page.evaluate(() => delete localStorage['auth/colorTheme'])
  await page.reload()
  expect(await ground('#root')).toBe('rgb(29, 29, 31)')
})

test('the app turns light with the device, first in its own colours, then in those of the member', async ({page}) => {
  let answer = () => {}
  const answered = new Promise<void>(resolve => {
    answer = resolve
  })
  await page.route(/color_scheme=light/, async route => {
    await answered
    await route.fulfill({json: {setting: {theme: 'system', themeMainFontColor: '#000033'}}})
  })
  await page.goto('/')
  const heading = page.getByRole('heading', {name: 'Suggested For You'})
  await expect(heading).toHaveCSS('color', 'rgb(245, 245, 245)')
  await page.emulateMedia({colorScheme: 'light'})
  await expect(heading).toHaveCSS('color', 'rgb(0, 0, 0)')
  answer()
  await expect(heading).toHaveCSS('color', 'rgb(0, 0, 51)')
})
