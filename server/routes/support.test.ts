import type {PastFeedback} from '@/api/records/support'
import {call, tokenOf} from '@/testing/server'

test('members find their own suggestions alone', async () => {
  const past = async (name: string, phrase: string) =>
    (
      (await call('GET', `api/feedbacks/past?phrase=${phrase}`, undefined, await tokenOf(name))).data as {
        items: PastFeedback[]
      }
    ).items
  expect(await past('ada', '')).toHaveLength(2)
  expect(await past('ada', 'season')).toMatchObject([{subject: 'Wardrobe'}])
  expect(await past('eve', '')).toEqual([])
})
