import type {ChatMessage, DiscussionMessage} from '@/api/records/chats'
import {placeOf, type ChatKind} from './placing'

/** Each word is a message, the oldest first: who wrote it, "*" for photos without words, "|" before a new day. */
const placed = (talk: string, kind: ChatKind) => {
  let day = 1
  const said = talk.split(' ').map((word, at) => {
    if (word.startsWith('|')) day++
    const [username = ''] = word.replace('|', '')
    const rest = {id: at, message: word.includes('*') ? '' : 'Hello', files: word.includes('*') ? ['/a.jpg'] : []}
    const created_at = new Date(2025, 2, day, 9, at).toISOString()
    return kind === 'discussion' ? {...rest, created_at, sender: {username}} : {...rest, created_at, username}
  }) as (ChatMessage | DiscussionMessage)[]
  const newestFirst = said.toReversed()
  return said.map((_, at) => placeOf(newestFirst, said.length - 1 - at, kind))
}

test.each([
  ['a message alone has no place', 'a', 'chat', '-'],
  ['two of a run', 'a a', 'chat', 'FIRST LAST'],
  ['three of a run', 'a a a', 'chat', 'FIRST MIDDLE LAST'],
  ['one between others begins a run in a chat', 'b a b', 'chat', 'FIRST FIRST FIRST'],
  ['but not in a discussion', 'b a b', 'discussion', '- - -'],
  ['photos break a run in a chat', 'a a* a', 'chat', '- MIDDLE -'],
  ['and belong to it in a discussion', 'a a* a', 'discussion', 'FIRST MIDDLE LAST'],
  ['a new day begins a new run', 'a a |a a', 'wishlist', 'FIRST LAST FIRST LAST'],
] as const)('%s', (_, talk, kind, runs) => {
  expect(
    placed(talk, kind)
      .map(({run = '-'}) => run)
      .join(' '),
  ).toBe(runs)
})

test('a day is named above its first message, and only messages of today tell their time', () => {
  expect(placed('a b |a', 'chat')).toMatchObject([
    {day: 'Saturday, March 1st', showsTime: false},
    {day: undefined},
    {day: 'Sunday, March 2nd'},
  ])
  const now = (id: number): ChatMessage => ({
    id,
    message: 'Hi',
    username: 'a',
    created_at: new Date().toISOString(),
  })
  const times = (kind: ChatKind) => [1, 0].map(at => placeOf([now(2), now(1)], at, kind).showsTime)
  expect(placeOf([now(1)], 0, 'chat').day).toBe('Today')
  expect({chat: times('chat'), discussion: times('discussion'), wishlist: times('wishlist')}).toEqual({
    chat: [true, true],
    discussion: [false, true],
    wishlist: [false, false],
  })
})
