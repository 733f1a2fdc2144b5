import {api} from '@/api/table'
import {Screen} from '@/ui/frame/Screen'
import {usePagedList} from '@/ui/lists/usePagedList'
import {useNavigate} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {ReviewsResults} from './ReviewsResults'

/** The reviews that a member has received. */
export function ReviewsList({route: {params}}: ScreenProps<'ReviewsListScreen'>) {
  const navigate = useNavigate()
  const list = usePagedList(() => api.ratings(params.username))
  return (
    <Screen menu>
      <ReviewsResults list={list} handleUserProfileRedirect={username => navigate('UserProfileScreen', {username})} />
    </Screen>
  )
}
