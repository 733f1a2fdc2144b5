import {expect, type Page, type Route} from '@playwright/test'

import {test} from './test'

test.use({member: 'ada'})

const menu = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', {name, exact: true})
const lost = (page: Page) => page.getByText('This could not be loaded')

test.describe('a screen that is lost can be tried again', () => {
  const aborted = (route: Route) => route.abort()
  const info = {current_page: 1, page_count: 1, total_items: 1, total_pages: 1}
  const broken = (route: Route) => route.fulfill({json: {info, items: [null]}})
  const cases: [string, RegExp, (route: Route) => Promise<void>, string, string][] = [
    ['when the script of the screens did not arrive', /otherScreens-/, aborted, 'Profile', '@ada'],
    ['when the script of its sheet did not arrive', /Sheet-/, aborted, 'Add', 'Add Item'],
    ['when it could not be drawn', /wishlist\/collections/, broken, 'Wishlist', 'Summer Picks'],
  ]
  for (const [name, request, answer, opens, shows] of cases)
    test(name, async ({page}) => {
      await page.route(request, answer)
      await page.goto('/')
      await menu(page, opens).click()
      await expect(lost(page)).toBeVisible()
      await page.unroute(request)
      await page.getByRole('button', {name: 'Try again'}).click()
      await expect(page.getByText(shows).first()).toBeVisible()
      await expect(lost(page)).toBeHidden()
    })
})

test('a lost screen takes no other along, and loads by itself when it is opened again', async ({page}) => {
  await page.route(/otherScreens-/, route => route.abort())
  await page.goto('/')
  await menu(page, 'Profile').click()
  await expect(lost(page)).toBeVisible()
  await page.getByRole('button', {name: 'Back'}).click()
  await expect(page.getByRole('heading', {name: 'Suggested For You'})).toBeVisible()
  await page.unroute(/otherScreens-/)
  await menu(page, 'Profile').click()
  await expect(page.getByText('@ada')).toBeVisible()
})

test('screens also open without a network, once the first one has stood for a while', async ({page, context}) => {
  const others = page.waitForResponse(/otherScreens-/)
  await page.goto('/')
  await (await others).finished()
  await context.setOffline(true)
  await menu(page, 'Profile').click()
  await expect(page.getByRole('tab', {name: 'Wardrobe'})).toBeVisible()
})
