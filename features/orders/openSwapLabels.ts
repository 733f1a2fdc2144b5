import type {Id} from '@/api/route'
import type {useServer} from '@/api/useServer'
import {api} from '@/api/worker'
import {openLabels} from '@/platform/openOutside'

/** Asks for the shipping labels of a swap and opens them. The user has heard of a refusal. */
export const openSwapLabels = async (send: ReturnType<typeof useServer>['send'], swapId: Id) => {
  const answer = await send('POST', api.getSwapLabel(swapId))
  if (answer.ok) openLabels(answer.data.labels ?? [])
  return answer
}
