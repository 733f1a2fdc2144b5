import {StyleSheet, View} from 'react-native'

import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useLog} from '@/api/useLog'
import {useAppDispatch, useAppSelector} from '@/store'
import {getProfiles} from '@/store/profiles'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {useConfirm} from '@/ui/overlay/useConfirm'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {useEnterProfile} from '../../useEnterProfile'
import {Section} from '../../parts/Section'

const styles = StyleSheet.create({box: {gap: space.m}, button: {marginTop: space.m}})

/** What only a profile beside the account's default one can do: take its place, or go. */
export function SecondProfile({id}: {id: Id}) {
  const translate = useTranslate()
  const dispatch = useAppDispatch()
  const log = useLog()
  const confirm = useConfirm()
  const enter = useEnterProfile()
  const {send, isBusy} = useServer({outlives: true})
  const username = useAppSelector(({auth}) => auth.user?.username)

  const makeDefault = async () => {
    log('element_click', {
      place: 'Profile & Details',
      value: 'Set as Default',
      tap_element_id: 'profile_and_details_set_default_profile',
    })
    const answer = await send('POST', api.defaultProfile(id), {success: true})
    if (answer.ok) dispatch(getProfiles())
  }
  const remove = async () => {
    log('element_click', {
      place: 'Edit Profile',
      value: 'Delete Profile',
      tap_element_id: 'profile_overview_delete_profile',
    })
    const answer = await send('DELETE', api.deleteProfile(id), {success: true, blocks: true})
    if (answer.ok) enter(answer.data)
    return answer.ok
  }
  return (
    <>
      <Section title="Profile">
        <View style={styles.box}>
          <Text type="name">{translate('Default Profile')}</Text>
          <Text type="body">{translate('Set this profile as the default.')}</Text>
          <Button title="Set as Default" isLoading={isBusy} style={styles.button} onPress={() => void makeDefault()} />
        </View>
      </Section>
      <Section title="Delete">
        <View style={styles.box}>
          <Text type="name">{translate('Delete Profile')}</Text>
          <Text type="body">
            {translate(
              `This will remove your wardrobe, likes, wishlist and more from @${username}. Your account and other profiles will not be deleted.`,
            )}
          </Text>
          <Button
            kind="danger"
            title="Delete Profile"
            style={styles.button}
            onPress={() => confirm('Are you sure?', 'Continue', remove)}
          />
        </View>
      </Section>
    </>
  )
}
