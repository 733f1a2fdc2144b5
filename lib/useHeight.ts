import {useLayoutEffect, useRef, useState} from 'react'
import type {View} from 'react-native'

/** The height of a view that makes room for others, known before it is seen. Its `onLayout` tells of later changes. */
export const useHeight = () => {
  const view = useRef<View>(null)
  const [height, setHeight] = useState(0)
  useLayoutEffect(() => setHeight(view.current!.offsetHeight), [])
  return {view, height, setHeight}
}
