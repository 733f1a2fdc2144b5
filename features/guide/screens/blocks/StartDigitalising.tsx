import {StyleSheet, View} from 'react-native'

import {VeskButton} from '@/ui/forms/VeskButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useOpenLink} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {radius, space} from '@/ui/theme/themed'
import {firstAction, type GuideBlockProps} from '../guide'

const styles = StyleSheet.create({
  // As light in every theme, like its texts.
  panel: {alignItems: 'center', gap: space.m, padding: space.xl, backgroundColor: '#FFEDED'},
  center: {textAlign: 'center'},
  button: {borderRadius: radius.sheet},
  label: {textTransform: 'uppercase'},
})

/** Invites to begin with the own wardrobe, in the server's words. */
export function StartDigitalising({block}: GuideBlockProps) {
  const openLink = useOpenLink()
  const {width} = useAppSize()
  const {title, description} = block.meta_data ?? {}
  const action = firstAction(block)
  return (
    <View style={styles.panel}>
      <Text type="title" tone="ink" style={styles.center}>
        {title}
      </Text>
      <Text type="note" tone="ink" style={styles.center}>
        {description}
      </Text>
      <VeskButton
        type="black"
        size="XLarge"
        name={action?.name ?? ''}
        customStyles={[styles.button, {width: width / 2}]}
        customLabelStyles={styles.label}
        onPress={() => action?.link?.screen && openLink(action.link.screen)}
      />
    </View>
  )
}
