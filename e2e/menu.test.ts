import {expect} from '@playwright/test'

import {test} from './test'

test.describe('a member', () => {
  test.use({member: 'ada'})

  test('goes around by the menu below, which marks the place, and adds things from it', async ({page}) => {
    const button = (name: string) => page.getByRole('button', {name, exact: true})
    const menu = (name: string) => page.getByRole('navigation').getByRole('button', {name, exact: true})
    const current = page.locator('[aria-current=page]:visible')
    await page.goto('/')
    await expect(current).toHaveText('Home')
    await menu('Wishlist').click()
    await expect(current).toHaveText('Wishlist')
    await menu('Home').click()
    await expect(current).toHaveText('Home')

    await menu('Add').click()
    await button('Style an Outfit').click()
    await expect(button('Style an Outfit')).toBeHidden()
    await expect(menu('Add')).toBeHidden()
    await page.goBack()
    await expect(menu('Add')).toBeVisible()
    await expect(button('Style an Outfit')).toBeHidden()
  })
})
