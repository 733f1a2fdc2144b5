import {expect} from '@playwright/test'

import {test} from './test'

test.use({member: 'ada'})

test('the second home page shows one group at a time, and its taps lead on', async ({page}) => {
  await page.goto('/NewHomeDashboardScreen/?push=1')
  const option = (name: string) => page.getByRole('button', {name, exact: true})
  const heading = (name: string) => page.getByRole('heading', {name, exact: true})
  await expect(page.getByText('Hi, Ada!')).toBeVisible()

  await option('My wardrobe').click()
  await expect(heading('New in Shopping')).toBeHidden()
  await heading('Items I Own').locator('../..').getByRole('button', {name: 'Care', exact: true}).click()
  await expect(option('Not wanted')).toHaveAttribute('aria-pressed', 'true')
  await expect(page.getByRole('button', {name: 'Upcycle'}).first()).toBeVisible()

  await option('Shop').click()
  const reported = page.waitForRequest(
    request => request.method() === 'POST' && request.url().includes('recommendations'),
  )
  await page.getByRole('button', {name: 'Belted wool coat', exact: true}).click()
  expect((await reported).postDataJSON()).toMatchObject({
    bid: 3,
    action: 'click_block_item',
    data: {type: 'feed_items'},
  })
})

test('without its blocks the second home page offers another try', async ({page}) => {
  await page.route('**/core/home/feed*', route => route.abort())
  await page.goto('/NewHomeDashboardScreen/?push=1')
  const again = page.getByRole('button', {name: 'Try again'})
  await expect(again).toBeVisible()
  await page.unroute('**/core/home/feed*')
  await again.click()
  await expect(page.getByText('Hi, Ada!')).toBeVisible()
})
