import {api} from '@/api/table'
import {useServer} from '@/api/useServer'

/** Takes an account of another network off the member's own. Gives whether it worked. */
export const useDisconnect = (kind: string, reload: () => unknown) => {
  const {send} = useServer()
  return async () => {
    const {ok} = await send('DELETE', api.singleSocial(kind), {success: true})
    if (ok) await reload()
    return ok
  }
}
