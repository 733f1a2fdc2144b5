import {store} from '@/store'
import {setDeeplinkShareId} from '@/store/deeplinkShareId'
import {setDeeplinkShareScreen} from '@/store/deeplinkShareScreen'
import {setDeeplinkShareUsername} from '@/store/deeplinkShareUsername'
import {handleUrl} from './links'

beforeEach(() => {
  for (const clear of [setDeeplinkShareScreen, setDeeplinkShareId, setDeeplinkShareUsername]) store.dispatch(clear())
})

test.each([
  ['vesk://shareRedirect/a1b2', {id: 'a1b2'}],
  ['https://vesk.example/shareRedirect/userRedirect/a1b2/', {id: 'a1b2'}],
  ['https://vesk.example/userRedirect/ada', {username: 'ada'}],
  [
    'vesk://push/ProfileScreen/?tab=WISHLIST&utm_source=mail&q=a%20b&tab=POSTS#end',
    {screen: 'ProfileScreen', params: {tab: 'POSTS', q: 'a b'}},
  ],
  ['vesk://push/ProfileScreen/?q=100%', {screen: 'ProfileScreen', params: {q: '100%'}}],
  ['https://vesk.example/ProfileScreen?push=1', {screen: 'ProfileScreen?push=1', params: {push: '1'}}],
  ['vesk://push/', {}],
  ['vesk://push', {}],
  ['https://vesk.example/', {}],
  ['', {}],
])('%s', (url, {id = null, username = null, screen = null, params = null}: Record<string, unknown>) => {
  handleUrl(url)
  expect(store.getState()).toMatchObject({
    deeplinkShareId: {id},
    deeplinkShareUsername: {id: username},
    deeplinkShareScreen: {screen, params},
  })
})
