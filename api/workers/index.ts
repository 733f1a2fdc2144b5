import {startListening} from '@/store'
import {toolsFor, type Worker} from '../worker'
import * as log from './log'
import * as profileInfo from './profileInfo'
import * as sessions from './sessions'
import * as tips from './tips'
import * as wardrobe from './wardrobe'
import * as widgetData from './widgetData'

const workers: Worker[] = [log, profileInfo, sessions, tips, wardrobe, widgetData].flatMap(file => Object.values(file))

export const startWorkers = () => {
  for (const {match, run} of workers)
    startListening({
      predicate: match,
      effect: async (action, {getState, dispatch}) =>
        void (await run(action as never, toolsFor(action as never, getState, dispatch))),
    })
}
