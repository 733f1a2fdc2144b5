import {expect} from '@playwright/test'

import {test} from './test'

test.use({member: 'ada'})

test('an item is picked and cared for, and back leads out of the view in which items are removed', async ({page}) => {
  await page.goto('/')
  await expect(page.getByText('Suggested For You')).toBeVisible()
  await page.goto('/ManageWardrobeScreen/?push=1')
  const button = (name: string) => page.getByRole('button', {name, exact: true})
  const add = button('Add To Wardrobe')
  await button('Remove From Wardrobe').click()
  await expect(add).toBeHidden()
  await button('Back').click()
  await expect(add).toBeVisible()

  // What is for sale already isn't offered.
  await expect(button('Old jeans')).toBeVisible()
  await expect(page.getByRole('button', {name: /^Red scarf/})).toBeHidden()
  await button('Old jeans').click()
  const first = page.waitForRequest('**/wardrobes/actions/recycle*')
  await button('Upcycle').click()
  expect((await first).postData()).toMatch(/name="ids\[\]"\s+103\s/)
  await expect(page.getByText('Selected Item')).toBeHidden()
})
