import {ScrollView, StyleSheet} from 'react-native'
import Animated from 'react-native-reanimated'

import {clipped} from '@/platform/scrollStyles'
import {Text} from '@/ui/Text'

const styles = StyleSheet.create({
  panel: {...clipped, transitionProperty: 'maxHeight', transitionDuration: 400},
})

/** What an organisation says of itself, unfolded by its button. */
export function AboutPanel({isOpen, text}: {isOpen: boolean; text?: string | null}) {
  return (
    <Animated.View
      style={[styles.panel, {maxHeight: isOpen ? 320 : 0}]}
      aria-hidden={!isOpen}
      importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
    >
      <ScrollView nestedScrollEnabled>
        <Text type="body">{text}</Text>
      </ScrollView>
    </Animated.View>
  )
}
