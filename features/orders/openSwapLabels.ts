import type {Id} from '@/api/route'
import {api} from '@/api/table'
import type {Send} from '@/api/useServer'
import {openLabels} from '@/platform/openOutside'

/** Asks for the shipping labels of a swap and opens them. The user has heard of a refusal. */
export const openSwapLabels = async (send: Send, swapId: Id) => {
  const answer = await send('POST', api.getSwapLabel(swapId))
  if (answer.ok) openLabels(answer.data.labels ?? [])
  return answer
}
