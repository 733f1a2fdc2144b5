import {useEffect} from 'react'

import {useAppDispatch, useAppSelector} from '@/store'
import {getProfiles} from '@/store/profiles'
import {MenuRow} from '@/ui/forms/MenuRow'
import {Screen} from '@/ui/frame/Screen'
import {useNavigate} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {FormScroll} from '../../parts/FormScroll'
import {DeleteAccount} from '../deletion/DeleteAccount'
import {DetailsForm} from './DetailsForm'
import {SecondProfile} from './SecondProfile'
import {Section} from '../../parts/Section'

/** The active profile: its details, how its account signs in, and its end. */
export function EditProfileInfo({navigation}: ScreenProps<'EditProfileInfoScreen'>) {
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const user = useAppSelector(({auth}) => auth.user)
  const profiles = useAppSelector(state => state.profiles.data)
  const active = profiles?.find(profile => profile.active)
  useEffect(() => void dispatch(getProfiles()), [dispatch])

  const {email, phone} = user ?? {}
  return (
    <Screen title="Profile & Details">
      <FormScroll>
        <DetailsForm onPageSaved={navigation.goBack} />
        <Section title="Personal Details">
          <MenuRow title="Email" about={email || 'Change Email'} onPress={() => navigate('EditEmailInfoScreen')} />
          <MenuRow
            title="Phone"
            about={phone ? `+${phone.replace(/^\+/, '')}` : 'Add Phone'}
            onPress={() => navigate('EditPhoneInfoScreen')}
          />
          <MenuRow title="Password" about="Change Password" onPress={() => navigate('ChangePasswordScreen')} />
        </Section>
        {active && !active.default ? (
          <SecondProfile id={active.id} />
        ) : (
          <Section title="Delete">{active && <DeleteAccount isPage />}</Section>
        )}
      </FormScroll>
    </Screen>
  )
}
