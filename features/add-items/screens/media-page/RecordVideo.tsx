import {useNavigate} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {ClipCamera} from '../../camera/InAppCamera'

/** Records a clip, to search by its pictures or to add it to the wardrobe. */
export function RecordVideo({navigation}: ScreenProps<'RecordVideoScreen'>) {
  const navigate = useNavigate()
  return <ClipCamera onBack={navigation.goBack} onClip={path => navigate('MediaPageScreen', {path, type: 'video'})} />
}
