import {useAppSelector} from '@/store'
import {getFieldErrors} from '@/store/formErrors'

/** The server's messages for a field, as one text. They stay until the form clears them. */
export const useFieldErrors = (errorCode?: string) =>
  useAppSelector(state => errorCode && getFieldErrors(state, errorCode)?.join(' '))
