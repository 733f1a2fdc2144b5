import {listen} from '@/server/app'
import {publish} from '@/server/sockets'
import {tokenFor} from '@/server/tokens'
import {withUsername} from '@/server/records/people'
import {openSocket} from '@/lib/socket'

test('a connection outlives its server, and nobody silences another listener', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const first = await listen(0)
  const ada = withUsername('ada')!
  const echo = await openSocket(first.url, {Authorization: `Bearer ${tokenFor(ada).token}`})
  const connected = jest.fn()
  const stopped = jest.fn()
  echo.onConnect(connected)
  echo.onConnect(stopped)()

  const heard: string[] = []
  const join = (who: string) => echo.private(`user.${ada.id}`).listen<object>('.said', () => heard.push(who))
  const [page, sheet] = [join('page'), join('sheet')]
  /** Says it again until somebody hears, since joining takes a while. */
  const say = async () => {
    heard.length = 0
    while (!heard.length) {
      publish(`user.${ada.id}`, 'said', {})
      await new Promise(done => setTimeout(done, 20))
    }
    return [...new Set(heard)]
  }
  expect(await say()).toEqual(['page', 'sheet'])
  sheet.leave()
  sheet.leave()
  expect(await say()).toEqual(['page'])

  await first.close()
  const second = await listen(Number(new URL(first.url).port))
  expect(await say()).toEqual(['page'])
  expect(connected).toHaveBeenCalledTimes(2)
  expect(stopped).not.toHaveBeenCalled()

  page.leave()
  join('next')
  expect(await say()).toEqual(['next'])
  echo.close()
  await second.close()
})
