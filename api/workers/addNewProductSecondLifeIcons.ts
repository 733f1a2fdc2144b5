import {version} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearAddNewProductSecondLifeIcons,
  clearAddNewProductSecondLifeIconsSuccess,
  getAddNewProductSecondLifeIcons,
  getAddNewProductSecondLifeIconsFail,
  getAddNewProductSecondLifeIconsSuccess,
} from '@/store/addNewProductSecondLifeIcons'

const headers = {Accept: version('6.0'), 'Custom-User-Agent': undefined}

export const getAddNewProductSecondLifeIconsAsync = worker(
  getAddNewProductSecondLifeIcons,
  async (_, {send, dispatch}) => {
    const answer = await send('GET', api.getNewProductSecondLifeIcons, {headers})
    dispatch(
      answer.ok
        ? getAddNewProductSecondLifeIconsSuccess(answer.data)
        : getAddNewProductSecondLifeIconsFail(answer.data),
    )
  },
)

export const clearAddNewProductSecondLifeIconsAsync = worker(clearAddNewProductSecondLifeIcons, (_, {dispatch}) =>
  dispatch(clearAddNewProductSecondLifeIconsSuccess()),
)
