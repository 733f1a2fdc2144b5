import {deviceHeaders} from '@/api/headers'
import {useHttpClient} from '@/api/useHttpClient'
import {sortModes, type WardrobeSortMode} from './sortModes'

const key = 'WARDROBE_DEFAULT_SORT'

/** The order of the own wardrobe, which its owner keeps on the server. */
export const useDefaultSort = () => {
  const {sendRequest, apiRoutes} = useHttpClient()

  const saveSort = (value: WardrobeSortMode) =>
    sendRequest(apiRoutes.wardrobeConfig, 'POST', {key, value}, null, deviceHeaders(), false, false)

  const handleGetWardrobeSortConfig = async () => {
    const settings = await sendRequest(apiRoutes.wardrobeConfig, 'GET', null, null, deviceHeaders(), false, false)
    if (!settings) return undefined
    const kept = settings.find(setting => setting.key === key)
    if (!kept) void saveSort('default')
    return sortModes.find(mode => mode === kept?.value) ?? 'default'
  }

  return {handleGetWardrobeSortConfig, saveSort}
}
