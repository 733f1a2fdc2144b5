import {act, renderHook} from '@testing-library/react-native'

import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {withNavigation} from '@/testing/withStore'
import {useWardrobeHelpers} from './useWardrobeHelpers'

type Helpers = ReturnType<typeof useWardrobeHelpers>
const around = {targetType: 'blocks', targetId: 31, sessionId: 's1'}
afterEach(() => jest.restoreAllMocks())

test.each<[string, (on: Helpers) => Promise<unknown>, object]>([
  [
    'a like names the thing itself where nothing is around it',
    on => on.likeHandler(9, true),
    {path: '/api/likes/items/9', view: '', view_target_type: 'items', view_target_id: 9, session_id: null},
  ],
  [
    'a like of a card names the block around it',
    on => on.likeHandler(9, true, 'FOR_YOU', {...around, kind: 'feed_items'}),
    {path: '/api/likes/feed_items/9', view: 'FOR_YOU', view_target_type: 'blocks', view_target_id: 31},
  ],
  [
    'a reply names its comment',
    on => on.commentsOn(9, 'FOR_YOU', around).onComment(' Hi ', 5).post(),
    {path: '/api/comments/items/9', text: ' Hi ', reply_id: 5, view_target_id: 31, session_id: 's1'},
  ],
  [
    'the comment that was linked is named on every page',
    on => on.commentsOn(9, 'FOR_YOU', {comment: 5}).fetchComments(2),
    {path: '/api/comments/items/9?page=2&comment=5'},
  ],
])('%s, and a guest sends nothing', async (_, run, expected) => {
  const sent: object[] = []
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, request) => {
    const {pathname, search} = new URL(String(url))
    const path = pathname + search
    if (/likes|comments/.test(path)) sent.push({path, ...JSON.parse(String(request?.body ?? '{}'))})
    return new Response('{"status": "success"}')
  })
  const store = openStore()
  const {result} = renderHook(() => useWardrobeHelpers('items'), {
    wrapper: withNavigation(store),
  })
  await run(result.current)
  expect(sent).toEqual([])
  store.dispatch(authSuccess({id: 1}, {token: 'mine'}))
  await act(() => run(result.current))
  expect(sent).toMatchObject([expected])
})
