import {StyleSheet} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {size} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({button: {minHeight: size.touch, justifyContent: 'center'}})

/** Stands on the line of a block's title, at its right end. */
export function HeaderButton({title, onPress}: {title: string; onPress: () => void}) {
  const translate = useTranslate()
  return (
    <Touchable style={styles.button} onPress={onPress}>
      <Text type="chip" tone="success">
        {translate(title)}
      </Text>
    </Touchable>
  )
}
