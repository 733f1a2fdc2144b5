import {expect} from '@playwright/test'

import {atStep, test} from './test'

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

test('what was deleted leaves the second home page, whose rows stay where they were', async ({page}) => {
  const button = (name: string) => page.getByRole('button', {name, exact: true}).filter({visible: true}).first()
  const coat = page.getByRole('button', {name: 'Green Wool Coat', exact: true})
  const place = async () => (await coat.boundingBox())?.x
  await page.goto('/NewHomeDashboardScreen/?push=1')
  await button('My wardrobe').click()
  await coat.scrollIntoViewIfNeeded()
  const before = await place()
  await button('My Wardrobe').click()
  await button('More options, Navy cardigan').click()
  await button('Delete').click()
  await page.getByRole('alertdialog').getByRole('button', {name: 'Delete'}).click()
  await atStep(page, 3)
  await page.goBack()
  await page.goBack()
  await expect(page.getByRole('button', {name: 'Cream knit jumper', exact: true})).toBeVisible()
  await expect(page.getByRole('button', {name: 'Navy cardigan', exact: true})).toHaveCount(0)
  expect(await place()).toBe(before)
})
