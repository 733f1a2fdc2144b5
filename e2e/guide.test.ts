import {expect} from '@playwright/test'

import {test} from './test'

test.describe('a member', () => {
  test.use({member: 'ada'})

  test('finds the guide behind the menu, and plays a story as often as they like', async ({page}) => {
    await page.goto('/')
    await page.getByRole('button', {name: 'Menu', exact: true}).click()
    const banner = page.getByRole('button', {name: 'How VESK Works'})
    const close = page.getByRole('button', {name: 'Close'})
    await banner.click()
    // Two taps lead to the last of three pictures, a third one ends the story.
    const bars = page.getByRole('button', {name: /^Story \d$/})
    for (const at of [1, 2]) {
      await page.getByRole('button', {name: 'Next'}).click()
      await expect(bars.nth(at)).toHaveAttribute('aria-current', 'true')
    }
    await page.getByRole('button', {name: 'Next'}).click()
    await expect(close).toBeHidden()

    await banner.click()
    await expect(bars.first()).toHaveAttribute('aria-current', 'true')
    await page.keyboard.press('Escape')
    await expect(close).toBeHidden()

    // Nothing stands before the first picture.
    await banner.click()
    await page.getByRole('button', {name: 'Previous'}).click()
    await expect(close).toBeHidden()

    // A guide that is missing opens nothing.
    await page.getByRole('button', {name: 'Coming Soon'}).click()
    await expect(close).toBeHidden()

    const donate = page.getByRole('button', {name: 'Donate', exact: true}).first()
    await donate.click()
    await expect(donate).toHaveAttribute('aria-expanded', 'true')
    await page.getByRole('button', {name: 'Send by Post'}).click()
    await expect(page.getByRole('img', {name: 'Harbour Trust'})).toBeVisible()
  })

  test('comes back to the guide from what can be bought there, by way of its own page', async ({page}) => {
    await page.goto('/')
    await page.getByRole('button', {name: 'Menu', exact: true}).click()
    const back = page.getByRole('button', {name: 'Back', exact: true}).filter({visible: true})
    await page.getByRole('button', {name: 'Buy the Green Parka'}).click()
    await expect(page.getByRole('heading', {name: 'Buy Now'})).toBeVisible()
    await back.click()
    await expect(page.getByRole('button', {name: 'Add To Cart'})).toBeVisible()
    await back.click()
    await expect(page.getByRole('button', {name: 'How VESK Works'})).toBeVisible()
  })

  test('whose sign-in ends there finds the guide of a guest', async ({page}) => {
    await page.goto('/')
    await page.getByRole('button', {name: 'Menu', exact: true}).click()
    const shown = (name: string) => page.getByRole('button', {name, exact: true}).filter({visible: true})
    await shown('Feedback').click()
    await page.route('**/api/**', (route, request) =>
      request.headers()['authorization'] ? route.fulfill({status: 401, json: {}}) : route.fallback(),
    )
    await shown('Back').click()
    await expect.poll(() => page.evaluate(() => localStorage['auth/auth'] ?? '')).not.toContain('"isLoggedIn":true')
    await expect(shown('How VESK Works')).toBeVisible()
  })
})

test('a guest plays the stories of the guide, and needs an account for pages outside', async ({page}) => {
  await page.route('**/api/core/guide?*', route => route.fulfill({status: 500, json: {}}), {times: 1})
  await page.goto('/MenuScreen/?push=1')
  await page.getByRole('button', {name: 'Try again'}).click()
  await page.getByRole('button', {name: 'How VESK Works'}).click()
  await page.getByRole('button', {name: 'Close'}).click()
  for (const name of ['Settings', 'Our Charities']) {
    await page.getByRole('button', {name}).click()
    await expect(page.getByRole('heading', {name: 'Sign Up'})).toBeVisible()
    await page.goBack()
  }
})
