import {useState} from 'react'

import type {OutfitLayer} from '@/api/records/stylings'
import {isLive, placed, shifted, withAdded, without, type NewLayer, type Placement} from './layers'

type Layers = readonly OutfitLayer[]

/** The layers of an outfit with the way back to how they were. */
export const useLayers = (opening: Layers) => {
  // The last step is what lies on the canvas.
  const [steps, setSteps] = useState([opening])
  const [selected, setSelected] = useState<number>()
  const layers = steps.at(-1)!

  const change = (make: (now: Layers) => Layers) =>
    setSteps(all => {
      const now = all.at(-1)!
      const next = make(now)
      return next === now ? all : [...all, next]
    })
  const changeSelected = (make: (now: Layers, at: number) => Layers) => {
    if (selected !== undefined) change(now => make(now, selected))
  }
  return {
    layers,
    /** Its place in the list. */
    selected: selected !== undefined && layers[selected] && isLive(layers[selected]) ? selected : undefined,
    select: setSelected,
    /** Nothing has been done so far, not even undone. */
    isUnchanged: layers === opening,
    canUndo: steps.length > 1,
    /** Pictures arrive late. They join every step, so that no way back takes them away. */
    add: (added: readonly NewLayer[]) => {
      if (added.length) setSteps(all => all.map(step => withAdded(step, added)))
    },
    place: (at: number, styles: Placement) => change(now => placed(now, at, styles)),
    up: () => changeSelected((now, at) => shifted(now, at, 1)),
    down: () => changeSelected((now, at) => shifted(now, at, -1)),
    remove: () => {
      changeSelected(without)
      setSelected(undefined)
    },
    undo: () => setSteps(all => (all.length > 1 ? [...all.slice(0, -2), [...all.at(-2)!]] : all)),
  }
}
