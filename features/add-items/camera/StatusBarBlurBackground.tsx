import {BlurView, type BlurViewProps} from 'expo-blur'
import {useEffect, useState} from 'react'
import {AccessibilityInfo, Platform, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

import {controlGround} from './cameraKit'

const styles = StyleSheet.create({strip: {position: 'absolute', top: 0, left: 0, right: 0}})

/** Keeps the iPhone's status bar readable above a picture. */
export function StatusBarBlurBackground({style, ...props}: BlurViewProps) {
  const {top: height} = useSafeAreaInsets()
  const [isReduced, setIsReduced] = useState(false)
  useEffect(() => {
    if (Platform.OS === 'ios') void AccessibilityInfo.isReduceTransparencyEnabled().then(setIsReduced)
  }, [])
  if (Platform.OS !== 'ios') return null
  if (isReduced) return <View style={[styles.strip, {height, backgroundColor: controlGround}, style]} />
  return <BlurView style={[styles.strip, {height}, style]} intensity={25} tint="light" {...props} />
}
