import {expect} from '@playwright/test'

import {pressTwice, test} from './test'

test.use({member: 'ada'})

test('a double press makes one board, and what the server refuses to delete stays in question', async ({page}) => {
  const button = (name: string) => page.getByRole('button', {name, exact: true})
  const methods: string[] = []
  page.on('request', request => request.url().includes('/core/stylings') && methods.push(request.method()))

  await page.goto('/WardrobeScreen/?push=1')
  await page.getByRole('tab', {name: 'Boards'}).click()
  await button('Add board').click()
  await page.getByRole('textbox', {name: 'Board Name'}).fill('Autumn')
  await pressTwice(page, button('Save new board'))
  await expect(page.getByText('Autumn')).toBeVisible()
  expect(methods.filter(method => method === 'POST')).toHaveLength(1)

  const refusal = {status: 422, json: {message: 'Somebody else is changing this board.', popup: 'busy'}}
  await page.route('**/core/stylings/*', route => route.fulfill(refusal), {times: 1})
  await page.getByRole('button', {name: 'More options'}).first().click()
  await button('Delete Board').click()
  await button('Continue').click()
  await expect(page.getByText(refusal.json.message)).toBeVisible()
  await button('Continue').click()
  await expect(page.getByText('Your boards are empty')).toBeVisible()
})
