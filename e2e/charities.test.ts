import {expect, type Page} from '@playwright/test'

import {payThere, test} from './test'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).filter({visible: true})

test.describe('who owns clothes', () => {
  test.use({member: 'ada'})

  test('finds a way of giving, a charity and an item, and sells that for it', async ({page}) => {
    await page.goto('/DonateDiscoverScreen/?push=1')
    await page.getByRole('textbox', {name: 'Search for charity'}).fill('paws')
    await expect(button(page, 'Harbour Trust')).toBeHidden()
    await expect(button(page, 'Paws and Claws')).toBeVisible()

    await button(page, /^Resell for charity/).click()
    await expect(page.getByText('Step 1: Choose a charity')).toBeVisible()
    await button(page, /^Harbour Trust/).click()
    await expect(page.getByText('Create a new listing and start selling today!')).toBeVisible()
    // The second click of a double one.
    await page.mouse.down({clickCount: 2})
    await page.mouse.up({clickCount: 2})
    await button(page, 'Grey wool coat').click()
    await expect(page.getByText('Step 3: Publish offer')).toBeVisible()
    await button(page, 'Resell for Charity').click()
    await page.getByRole('textbox', {name: 'Price', exact: true}).fill('31')
    await page.getByRole('checkbox', {name: 'Locker'}).click()
    await page.getByRole('radio', {name: 'Medium'}).click()
    await button(page, 'Save').click()
    // What the item lacks to be sold unfolds with the form.
    await page.getByRole('textbox', {name: 'Description'}).fill('Worn for one winter.')
    await button(page, 'Save').click()
    await expect(page.getByText('Your item has been listed!')).toBeVisible()

    await page.goto('/DonateActivityScreen/?push=1')
    await button(page, /^Resell for charity/).click()
    await expect(page.getByText('Grey wool coat')).toBeVisible()
    await expect(page.getByText('£31', {exact: true})).toBeVisible()
  })

  test('sends a parcel of chosen items, or of others', async ({page}) => {
    await page.goto('/DonateDiscoverSelectItemsScreen/?push=1&entitlement=SEND_BY_POST')
    await expect(button(page, 'Next')).toBeDisabled()
    await button(page, 'Grey wool coat').click()
    await expect(button(page, 'Donate items not in my wardrobe')).toBeDisabled()
    await button(page, 'Grey wool coat').click()
    await button(page, 'Donate items not in my wardrobe').click()
    await page.getByRole('textbox', {name: 'Enter amount'}).fill('150')
    await expect(page.getByRole('textbox', {name: 'Enter amount'})).toHaveValue('99')
    await button(page, 'Done').click()
    await expect(page.getByText('Start a New Donation')).toBeVisible()
  })
})

test.describe('who has given nothing', () => {
  test.use({member: 'eve'})

  test('gives money from there, and sees it in the list', async ({page}) => {
    await page.goto('/DonateActivityScreen/?push=1&showPastTab=1')
    await button(page, /^Micro-donation/).click()
    await button(page, 'Other Payment Methods').click()
    await button(page, 'DONATE TO CHARITY').first().click()
    await page.getByRole('radio', {name: '£5'}).click()
    await button(page, 'Other Payment Methods').click()
    await payThere(page)
    await expect(page.getByText('The money is on its way to Harbour Trust')).toBeVisible()
    await expect(page.getByText('£5', {exact: true})).toBeVisible()
    await expect(page.getByText('Choose an amount')).toBeHidden()
    await button(page, 'Back').click()
    await expect(button(page, /^Micro-donation/)).toContainText('1')
  })

  test('finds the other ways of giving behind a small gift again', async ({page}) => {
    await page.goto('/UserPublicProfileScreen/?push=1&username=harbourtrust&donateDefaultTab=1')
    await button(page, /^Micro-donation/).click()
    await expect(button(page, 'Other Payment Methods')).toBeInViewport()
    await page.goBack()
    await expect(button(page, /^Micro-donation/)).toBeVisible()
  })
})
