import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {SafeAreaView} from '../frame/SafeAreaView'
import {Video} from './Video'
import {colors} from '@/ui/theme/colors'

type Props = {uri: string; onVideoEnd: () => void; children?: ReactNode}

const styles = StyleSheet.create({
  screen: {...StyleSheet.absoluteFill, backgroundColor: colors.black},
  content: {flex: 1},
})

/** One video on black, with nothing to press but what stands on it. */
export function FullScreenVideo({uri, onVideoEnd, children}: Props) {
  return (
    <View style={styles.screen}>
      <SafeAreaView>
        <View style={styles.content}>
          <Video uri={uri} onVideoEnd={onVideoEnd} />
          {children}
        </View>
      </SafeAreaView>
    </View>
  )
}
