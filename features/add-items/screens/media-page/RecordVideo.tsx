import {useNavigate} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {ClipCamera} from '../../camera/InAppCamera'

/** Records a clip, to search by its pictures or to add it to the wardrobe. */
export function RecordVideo({navigation}: ScreenProps<'RecordVideoScreen'>) {
  const navigate = useNavigate()
  const handleClip = (path: string) => {
    // Leaving the page ends a clip as well.
    if (navigation.isFocused()) navigate('MediaPageScreen', {path, type: 'video'})
  }
  return <ClipCamera onBack={navigation.goBack} onClip={handleClip} />
}
