import {api} from '@/api/worker'
import {usePagedList} from '@/ui/lists/usePagedList'
import {newProfile, valuesOf} from './profileValues'

/** What the form starts with: an empty profile, or the active one with what it likes. */
export const useStoredProfile = (isEditing: boolean) => {
  const details = usePagedList(() => (isEditing ? api.getProfileDetails : undefined))
  const id = details.answer?.id
  const preferences = usePagedList(() => (id === undefined ? undefined : api.profilePreferences(id)))

  const stored = details.answer && preferences.answer && {id, values: valuesOf(details.answer, preferences.answer)}
  return {
    stored: isEditing ? stored : {id: undefined, values: newProfile},
    hasFailed: details.hasFailed || preferences.hasFailed,
    retry: details.hasFailed ? details.retry : preferences.retry,
  }
}
