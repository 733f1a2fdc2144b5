import {LiveCamera} from './LiveCamera'
import {PermissionView} from './PermissionView'
import {useCameraPermission} from './useCameraPermission'

type Props = {onBack: () => void; onClip: (path: string) => void}

/** The camera for clips alone: photos go nowhere. */
export function VideoCamera({onBack, onClip}: Props) {
  const permission = useCameraPermission({endsWithRefusal: true})
  if (permission.isCompleted && !permission.isGranted)
    return <PermissionView onBack={onBack} onRequest={permission.request} />
  return (
    <LiveCamera
      permission={permission}
      onBack={onBack}
      onMediaCaptured={(path, kind) => {
        if (kind === 'video') onClip(path)
      }}
    />
  )
}
