import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {newProfile, valuesOf} from './profileValues'

/** What the form starts with: an empty profile, or the active one with what it likes. */
export const useStoredProfile = (isEditing: boolean) => {
  const details = useRecord(isEditing ? api.getProfileDetails : undefined)
  const id = details.record?.id
  const preferences = useRecord(id === undefined ? undefined : api.profilePreferences(id))

  const stored = details.record && preferences.record && {id, values: valuesOf(details.record, preferences.record)}
  return {
    stored: isEditing ? stored : {id: undefined, values: newProfile},
    hasFailed: details.hasFailed || preferences.hasFailed,
    retry: details.hasFailed ? details.reload : preferences.reload,
  }
}
