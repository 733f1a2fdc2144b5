import {createAction} from '@reduxjs/toolkit'

/** Records on the server that a view was opened. */
export const addLog = createAction<string>('ADD_LOG')
