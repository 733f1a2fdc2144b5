import {useState} from 'react'

import type {CameraPosition, Flash} from '@/platform/cameraTypes'

type Values = {position: CameraPosition; flash: Flash; fps: 30 | 60; hdr: boolean; boostsLowLight: boolean}

const initial: Values = {position: 'back', flash: 'off', fps: 60, hdr: false, boostsLowLight: false}

/** How the camera is set, until its screen is left. */
export const useCameraSettings = () => {
  const [values, setValues] = useState(initial)
  const change = (next: (now: Values) => Partial<Values>) => () => setValues(now => ({...now, ...next(now)}))
  return {
    values,
    toggle: {
      position: change(({position}) => ({position: position === 'back' ? 'front' : 'back'})),
      flash: change(({flash}) => ({flash: flash === 'off' ? 'on' : 'off'})),
      fps: change(({fps}) => ({fps: fps === 60 ? 30 : 60})),
      hdr: change(({hdr}) => ({hdr: !hdr})),
      lowLight: change(({boostsLowLight}) => ({boostsLowLight: !boostsLowLight})),
    },
  }
}
export type CameraSettings = ReturnType<typeof useCameraSettings>
