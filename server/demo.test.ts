/*
 * Asks the running test server for what its demo routes give to browsers, and checks from where
 * the reset route can be reached. Most requests go through call or fetch. Street addresses are set
 * in this process with showStreets and read back over HTTP, so the test and the server share that
 * state. The last test gathers addresses from the seeded data and the guide blocks and fetches
 * each one.
 */
import {request} from 'node:http'

import type {Contact, LibraryAsset} from '@/api/records/device'
import {address, call} from '@/testing/server'
import {data} from './data'
import {guideBlocks} from './fixtures/guide'
import {showStreets} from './streets'

test("browsers find a photo library and an address book in place of a phone's", async () => {
  const assets = (await call('GET', 'demo/photos')).data as LibraryAsset[]
  // An asset with a duration is told by it and the others by file name, so 4, 10 and 10.5 are
  // durations.
  expect(assets.map(({node}) => node.image.playableDuration ?? node.image.filename)).toEqual([
    'photo-1.jpg',
    'photo-2.jpg',
    4,
    'photo-3.jpg',
    'dress.jpg',
    10,
    'photo-4.jpg',
    'broken.jpg',
    10.5,
  ])
  const files = await Promise.all(assets.map(({node}) => fetch(node.image.uri)))
  expect(files.map(({headers}) => headers.get('Content-Type'))).toEqual(assets.map(({node}) => node.type))

  const contacts = (await call('GET', 'demo/contacts')).data as Contact[]
  expect(contacts.map(({givenName, phoneNumbers}) => [givenName, phoneNumbers?.map(({label}) => label)])).toEqual([
    ['Zed', ['home']],
    ['amy', ['work', 'mobile']],
    ['Bo', []],
  ])
})

test.each([
  ['this machine by its name', 'localhost', undefined, 200],
  ['this machine by its number', '127.0.0.1', undefined, 200],
  ["another site's page", 'localhost', 'http://evil.example.test', 404],
  ['a site that gives its own name the address of this machine', 'evil.example.test', 'http://evil.example.test', 404],
])('the doors for tests answer to %s', async (_, name, origin, status) => {
  const {port} = new URL(address())
  const headers = {Host: `${name}:${port}`, ...(origin && {Origin: `${origin}:${port}`})}
  const answer = new Promise(done =>
    request(`http://127.0.0.1:${port}/demo/reset`, {method: 'POST', headers}, ({statusCode}) => done(statusCode)).end(),
  )
  expect(await answer).toBe(status)
})

test('maps are told of streets only where these are wanted and can be reached', async () => {
  const tiles = async () => ((await call('GET', 'demo/streets')).data as {tiles: string[]}).tiles
  expect(await tiles()).toEqual([])
  const reached = `${address()}/{z}/{x}/{y}.png`
  showStreets(reached)
  expect(await tiles()).toEqual([reached])
  showStreets('http://localhost:1/{z}/{x}/{y}.png')
  expect(await tiles()).toEqual([])
})

test('every page outside the app that the first day names is there', async () => {
  // With no match at all this is null, and the test fails at the map below instead of passing on
  // an empty list.
  const named = JSON.stringify([data, guideBlocks]).match(/\/outside\/[\w-]+/g)!
  const answers = await Promise.all(named.map(path => fetch(address() + path)))
  expect(named.filter((_, at) => !answers[at]!.ok)).toEqual([])
})
