import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import type {Kind} from './kinds/kinds'
import {OrderList} from './OrderList'

const show = async (kind: Kind, status: string, isPastSelected?: boolean) => {
  const asked: string[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    const {pathname, search} = new URL(String(url), 'http://localhost')
    asked.push(`${options?.method} ${pathname.replace(/^.*core\//, '')}${search}`)
    const isList = pathname.includes('/list')
    return new Response(JSON.stringify(isList ? {items: [{id: 9, status}], info: {total_pages: 1}} : {labels: []}))
  })
  render(<OrderList kind={kind} isPastSelected={isPastSelected} />, {wrapper: withNavigation()})
  return asked
}

test.each<[kind: Kind, status: string, asks: string | undefined]>([
  ['donation', 'PENDING_PAYMENT', 'GET donations/9/edit'],
  ['donation', 'TO_BE_SENT', 'POST donations/9/labels'],
  ['donation', 'WAIT_FOR_PAY', undefined],
  ['upcycle', 'COMPLETE_PAYMENT', 'POST upcycles/9/labels'],
  ['upcycle', 'NEW', undefined],
])('the button of a %s that is %s asks: %s', async (kind, status, asks) => {
  const asked = await show(kind, status)
  const button = await screen.findByText('GET YOUR SHIPPING LABEL')
  asked.length = 0
  await act(async () => fireEvent.press(button))
  expect(asked).toEqual(asks ? [asks] : [])
})

test('past orders are asked for once, and by their status', async () => {
  const asked = await show('upcycle', 'DELIVERED', true)
  await screen.findByText('SHOPS IN THE UK', {exact: false})
  const lists = asked.filter(address => address.includes('/list'))
  expect(lists).toEqual([expect.stringContaining('status=DELIVERED')])
})
