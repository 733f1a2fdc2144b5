import {expect} from '@playwright/test'

import {test} from './test'

test.describe('a member', () => {
  test.use({member: 'ada'})

  test('goes around by the menu below, which marks the place, and adds things from it', async ({page}) => {
    const button = (name: string) => page.getByRole('button', {name, exact: true})
    const current = page.locator('[aria-current=page]:visible')
    await page.goto('/')
    await expect(current).toHaveText('Home')
    await button('Wishlist').click()
    await expect(current).toHaveText('Wishlist')
    await button('Home').click()
    await expect(current).toHaveText('Home')

    await button('Add').click()
    await button('Style an Outfit').click()
    await expect(button('Style an Outfit')).toBeHidden()
    await expect(button('Add')).toBeHidden()
    await page.goBack()
    await expect(button('Add')).toBeVisible()
    await expect(button('Style an Outfit')).toBeHidden()
  })
})

test('the menu asks a guest to sign in', async ({page}) => {
  await page.goto('/')
  await page.getByRole('button', {name: 'Wishlist', exact: true}).click()
  await expect(page.getByText(/LoginScreen|Log In/).first()).toBeVisible()
})
