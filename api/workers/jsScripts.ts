import {tableFor} from '@/api/table'
import {worker} from '@/api/worker'
import {config} from '@/platform/config'
import {clearJsScripts, clearJsScriptsSuccess, getJsScripts, jsScriptsFail, jsScriptsSuccess} from '@/store/jsScripts'
import {getAuth} from '@/store/selectors'

const {getPageScripts} = tableFor(`${config.webAppUrl}/`)

export const getJsScriptsAsync = worker(getJsScripts, async (_, {send, getState, dispatch}) => {
  // The account decides here, not the active profile.
  const dev = !!getAuth(getState()).user?.dev
  const answer = await send('GET', getPageScripts(dev ? 1 : 0), {headers: {telescope: String(dev)}})
  dispatch(answer.ok ? jsScriptsSuccess(answer.data) : jsScriptsFail(answer.data))
})

export const clearJsScriptsAsync = worker(clearJsScripts, (_, {dispatch}) => dispatch(clearJsScriptsSuccess()))
