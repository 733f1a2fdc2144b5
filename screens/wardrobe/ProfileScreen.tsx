import {useAppSelector} from '@/store'
import {useLeaveFor} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {MyProfile} from './profile/MyProfile'

/** The own profile. With another member signed in, nothing of it stays. */
export default function ProfileScreen({route, navigation}: ScreenProps<'ProfileScreen'>) {
  const memberId = useAppSelector(({auth}) => auth.user?.id)
  const leaveFor = useLeaveFor()
  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : leaveFor('MainScreen'))
  return <MyProfile key={memberId} params={route.params} onBack={goBack} />
}
