import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {sortModes, type WardrobeSortMode} from './sortModes'

const key = 'WARDROBE_DEFAULT_SORT'

/** The order of the own wardrobe, which its owner keeps on the server. */
export const useDefaultSort = () => {
  const {send} = useServer()

  const saveSort = (value: WardrobeSortMode, silent = false) =>
    send('POST', api.wardrobeConfig, {body: {key, value}, silent})

  const handleGetWardrobeSortConfig = async () => {
    const answer = await send('GET', api.wardrobeConfig, {silent: true})
    if (!answer.ok) return undefined
    const kept = answer.data.find(setting => setting.key === key)
    if (!kept) void saveSort('default', true)
    return sortModes.find(mode => mode === kept?.value) ?? 'default'
  }

  return {handleGetWardrobeSortConfig, saveSort}
}
