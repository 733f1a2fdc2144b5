import {lazy, Suspense, useEffect, useState} from 'react'

import {setCropper, type Area, type CropTask} from '@/platform/cropping'
import {Overlay} from '../overlay/Overlay'

const CropScreen = lazy(() => import('./CropScreen'))

type Request = {task: CropTask; answer: (area?: Area) => void}

/** Stands once in the app and shows the crop screen whenever a picture is to be cropped. */
export function CropHost() {
  const [request, setRequest] = useState<Request>()

  useEffect(
    () =>
      setCropper(
        task =>
          new Promise(resolve =>
            setRequest({
              task,
              answer: area => {
                setRequest(undefined)
                resolve(area)
              },
            }),
          ),
      ),
    [],
  )

  if (!request) return null
  const {task, answer} = request
  return (
    <Overlay order={2000} isModal onDismiss={() => answer()}>
      <Suspense>
        <CropScreen key={task.uri + task.place} task={task} onDone={answer} onCancel={() => answer()} />
      </Suspense>
    </Overlay>
  )
}
