import {createAction, createReducer} from '@reduxjs/toolkit'

export type Mode = 'shop' | 'plugin'

export const init = createAction('INIT', (type: Mode) => ({payload: {type}}))

const initial: {type: Mode | ''; uuid: string} = {type: '', uuid: ''}

export const reducer = createReducer(initial, on => {
  on.addCase(init, (state, {payload}) => {
    state.type = payload.type
  })
})
