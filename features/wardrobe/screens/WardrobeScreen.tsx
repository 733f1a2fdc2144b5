import type {ScreenProps} from '@/ui/screen'
import {OwnProfile} from './profile/OwnProfile'
import {MyProfileList} from './profileList/MyProfileList'

export function WardrobeScreen({navigation}: ScreenProps<'WardrobeScreen'>) {
  return <OwnProfile Profile={MyProfileList} navigation={navigation} />
}
