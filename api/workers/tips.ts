import {worker} from '@/api/worker'
import {getTips, setTipSuccess, setTipWithCallback} from '@/store/tips'

export const setTipAsync = worker(setTipWithCallback, ({payload: {tip, cb}}, {getState, dispatch}) => {
  const closed = getTips(getState())
  dispatch(setTipSuccess(tip, cb))
  if (tip !== null) return
  try {
    closed.cb?.()
  } catch {
    // The tip is closed whatever became of its callback.
  }
})
