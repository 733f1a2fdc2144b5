import {expect} from '@playwright/test'

import {signIn} from './signIn'
import {hold, test} from './test'

test('a first start greets nobody with an alert, and a link to a private page leads to the sign-in', async ({page}) => {
  await page.goto('/SettingsScreen/?push=1')
  await expect(page.getByText(/LoginScreen|Log In/).first()).toBeVisible()
  await expect(page.getByText('Logged Out.')).toBeHidden()
  await expect(page).toHaveURL(/\/$/)
})

test('guests follow links to screens that need no sign-in, and come back to it', async ({page}) => {
  for (const [path, text] of [
    ['/AfterRegistrationScreen/?push=1', 'One last thing'],
    ['/userRedirect/gia', /UserProfileScreen|gia/i],
  ] as const) {
    await page.goto(path)
    await expect(page.getByText(text).first()).toBeVisible()
    await page.goBack()
    await expect(page.getByRole('button', {name: 'Log In'})).toBeVisible()
  }
})

test('a sign-in outlasts reloads, and its token stands in no plain storage', async ({page}) => {
  const token = await signIn(page, 'ada')
  for (const path of ['/SettingsScreen/?push=1', '/SettingsScreen/?push=1']) {
    const check = page.waitForRequest('**/notifications/unread')
    await page.goto(path)
    expect((await check).headers()['authorization']).toBe(`Bearer ${token}`)
    await expect(page.getByText('Personalisation')).toBeVisible()
  }
  await expect.poll(() => page.evaluate(() => localStorage['auth/auth'])).toContain('unread_notifications')
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(token)
})

test('what all screens share is loaded, even if a link opens one before the main screen', async ({page}) => {
  await signIn(page, 'uma')
  const release = await hold(page, 'GET', /firstScreens-/)
  await page.goto('/SettingsScreen/?push=1')
  await expect(page.getByRole('button', {name: 'Delete Account'})).toBeVisible()
  const shared = page.waitForRequest('**/api/categories')
  release()
  await shared
})
