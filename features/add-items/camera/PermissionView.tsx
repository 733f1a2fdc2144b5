import {StyleSheet, View} from 'react-native'

import {VeskButton} from '@/ui/forms/VeskButton'
import {Screen} from '@/ui/frame/Screen'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  middle: {flex: 1, justifyContent: 'center', gap: space.xl},
  text: {textAlign: 'center', paddingHorizontal: space.page},
})

/** Stands in place of a camera that may not be used. */
export function PermissionView({onBack, onRequest}: {onBack: () => void; onRequest: () => void}) {
  return (
    <Screen onBack={onBack}>
      <View style={styles.middle}>
        <Text type="heading" style={styles.text}>
          Camera and Microphone permissions are required.
        </Text>
        <VeskButton title="Request Permissions" onPress={onRequest} />
      </View>
    </Screen>
  )
}
