import {address, call, signIn, tokenOf} from '@/testing/server'

const get = (path: string, token: string | undefined) => call('GET', path, undefined, token)

test('a new account has two consents, and nothing linked or deleted', async () => {
  const ada = await tokenOf('ada')
  expect((await get('api/core/notifications/settings', ada)).data).toEqual({
    email_notifications: true,
    push_notifications: true,
    marketing_communication: false,
    geolocation: false,
  })
  expect((await get('api/account/deletion', ada)).data).toEqual({left: 0})
  expect((await get('api/account/socials', ada)).data).toEqual({active_socials: []})
  expect((await get('api/account/socials/google', ada)).data).toEqual({social: null})
})

test("a profile's preferences are told to its own account", async () => {
  const uma = await tokenOf('uma')
  const {id} = (await get('api/core/profiles/me', uma)).data as {id: number}
  const path = `api/core/profiles/${id}/preferences`
  expect((await get(path, uma)).data).toMatchObject({
    gender: [{id: 155}],
    sizes: [{id: 3}, {id: 23}],
    brands: [{name: 'Ama'}, {name: 'Bo'}],
  })
  expect((await get(path, await tokenOf('ada'))).status).toBe(404)
})

test.each([
  ['stripe', 'api/core/stripe/connect', 'api/core/stripe'],
  ['paypal', 'api/core/paypal/login', 'api/core/paypal'],
])('the page of %s connects its member once', async (kind, link, status) => {
  const ada = await tokenOf('ada')
  const {url} = (await get(link, ada)).data as {url: string}
  expect(url.startsWith(`${address()}/connect/${kind}/`)).toBe(true)
  expect(await (await fetch(url)).text()).toContain('Finish')
  expect((await get(status, ada)).data).toMatchObject({id: null})
  const finish = async () => (await fetch(url, {method: 'POST'})).status
  expect([await finish(), await finish()]).toEqual([200, 404])
  expect((await get(status, ada)).data).toMatchObject({id: expect.any(String)})
  expect((await get(status, await tokenOf('eve'))).data).toMatchObject({id: null})
})

test('a new address, number and password hold from then on', async () => {
  const ada = await tokenOf('ada')
  const code = {auth_code: '123456'}
  await call('POST', 'api/account/check-email', {email: 'a@example.test', unique: true}, ada)
  for (const [new_email, status] of [
    ['b@example.test', 422],
    ['a@example.test', 200],
  ])
    expect(await call('POST', 'api/account/change-email', {new_email, ...code}, ada)).toMatchObject({status})
  expect(await call('POST', 'api/account/change-phone', {new_phone: '4412', ...code}, ada)).toMatchObject({status: 422})
  await call('POST', 'api/account/check-phone', {phone: '447911123456', unique: true}, ada)
  await call('POST', 'api/account/change-phone', {new_phone: '447911123456', ...code}, ada)

  const change = {password: 'linen7', password_confirmation: 'linen7'}
  for (const previous_password of ['guess', undefined])
    expect((await call('POST', 'api/account/password', {...change, previous_password}, ada)).data).toMatchObject({
      errors: {previous_password: ['The old password is not correct.']},
    })
  await call('POST', 'api/account/password', {...change, previous_password: 'wardrobe1'}, ada)
  expect(await signIn('ada@example.test', 'linen7')).toMatchObject({status: 401})
  expect(await signIn('a@example.test')).toMatchObject({status: 401})
  expect((await signIn('a@example.test', 'linen7')).data).toMatchObject({user_data: {phone: '447911123456'}})
})

test('a new password ends every other sign-in, and one set with a code ends all', async () => {
  const [here, elsewhere] = [await tokenOf('ada'), await tokenOf('ada')]
  const statuses = () =>
    Promise.all([here, elsewhere].map(async token => (await get('api/core/profiles/me', token)).status))
  const next = {password: 'linen77', password_confirmation: 'linen77', previous_password: 'wardrobe1'}
  await call('POST', 'api/account/password', next, here)
  expect(await statuses()).toEqual([200, 401])
  const reset = {new_password: 'cotton7', new_password_confirmation: 'cotton7', auth_code: '123456'}
  await call('POST', 'api/core/reset_password', {...reset, value: 'ada'})
  expect(await statuses()).toEqual([401, 401])
})

test.each([
  ['api/account/username', 'PUT'],
  ['api/profiles', 'PUT'],
])('a former name from %s still leads to its member, and nobody else gets it', async (path, method) => {
  const ada = await tokenOf('ada')
  await call(method, path, {username: 'adele'}, ada)
  expect((await get('api/users/Ada', undefined)).data).toMatchObject({username: 'adele'})
  expect((await call('POST', 'api/account/check', {username: 'ada'})).status).toBe(422)
  expect((await call(method, path, {username: 'ada'}, await tokenOf('gia'))).status).toBe(422)
  expect((await call(method, path, {username: 'ada'}, ada)).status).toBe(200)
})

test.each([
  ['google', {accessToken: 'any'}, 200],
  ['twitter', {accessToken: 'any'}, 422],
  ['twitter', {accessToken: 'any', accessSecretToken: 'any'}, 200],
  ['constructor', {accessToken: 'any'}, 422],
])('an account at %s is connected with %j: %i', async (kind, proof, status) => {
  const ada = await tokenOf('ada')
  expect((await call('POST', `api/account/socialites/mobile/${kind}`, proof, ada)).status).toBe(status)
  expect((await get('api/account/socials', ada)).data).toEqual({active_socials: status === 200 ? [kind] : []})
})
