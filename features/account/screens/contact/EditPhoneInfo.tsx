import {useState} from 'react'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useAppDispatch, useAppSelector} from '@/store'
import {setPhone} from '@/store/auth'
import {useAskToLeave} from '@/ui/forms/useAskToLeave'
import {Screen} from '@/ui/frame/Screen'
import {FormScroll} from '../../parts/FormScroll'
import {SaveButton} from '../../parts/SaveButton'
import {PhoneField} from './PhoneField'
import {sentNumber} from './sentNumber'

/** Changes the account's phone number in one step. */
export function EditPhoneInfo() {
  const dispatch = useAppDispatch()
  const {send, isBusy} = useServer({outlives: true})
  const stored = useAppSelector(({auth}) => auth.user?.phone) ?? ''
  const [edited, setEdited] = useState({over: stored, number: stored})
  // A number that was changed elsewhere takes the place of what was typed over the old one.
  const number = edited.over === stored ? edited.number : stored
  useAskToLeave(!!number && sentNumber(number) !== sentNumber(stored), isBusy)

  const save = async () => {
    const body = {phone: sentNumber(number)}
    const answer = await send('POST', api.updatePhone, {body, success: true})
    if (answer.ok) dispatch(setPhone(number))
  }
  return (
    <Screen title="Phone">
      <FormScroll>
        <PhoneField
          everywhere
          disabled={isBusy}
          value={number}
          onChangeText={next => setEdited({over: stored, number: next})}
        />
        <SaveButton isPage title="Save" isBusy={isBusy} disabled={!number} onPress={() => void save()} />
      </FormScroll>
    </Screen>
  )
}
