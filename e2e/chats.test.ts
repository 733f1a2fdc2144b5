import {expect, type Page} from '@playwright/test'

import {signIn} from './signIn'
import {test} from './test'

const chat = (page: Page, id: number) => page.goto(`/SingleChatScreen/?push=1&id=${id}`)
const field = (page: Page) => page.getByRole('textbox', {name: 'Write a message…'})
const say = async (page: Page, text: string) => {
  await field(page).fill(text)
  await page.getByRole('button', {name: 'Send', exact: true}).click()
}

test.use({member: 'ada'})

test('two members write to each other, and each message shows once', async ({page, browser, server}) => {
  const context = await browser.newContext({baseURL: server, viewport: {width: 390, height: 844}})
  const gia = await context.newPage()
  await signIn(gia, 'gia')
  await Promise.all([chat(page, 1), chat(gia, 1)])
  await expect(page.getByText('Are you coming on Sunday?')).toBeVisible()
  await expect(gia.getByText('Are you coming on Sunday?')).toBeVisible()

  await say(gia, 'Bring a bag')
  await expect(field(gia)).toHaveValue('')
  await expect(page.getByText('Bring a bag')).toBeVisible()
  await say(page, 'Two of them!')
  await expect(gia.getByText('Two of them!')).toBeVisible()
  for (const one of [page, gia]) {
    await expect(one.getByText('Bring a bag')).toHaveCount(1)
    await expect(one.getByText('Two of them!')).toHaveCount(1)
  }

  // What is refused stays in the field.
  await say(page, 'refuse me')
  await expect(page.getByText('This message cannot be sent.').first()).toBeVisible()
  await expect(field(page)).toHaveValue('refuse me')
  await context.close()
})
