import {StyleSheet} from 'react-native'

import {Text} from '@/ui/Text'
import {size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  link: {
    alignSelf: 'center',
    minHeight: size.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
  },
  action: {textDecorationLine: 'underline'},
})

type Props = {
  question?: string
  action: string
  onPress: () => void
}

/** A line that leads from one sign-in screen to another. */
export function AuthLink({question, action, onPress}: Props) {
  return (
    <Touchable role="link" onPress={onPress} style={styles.link}>
      {!!question && (
        <Text type="body" tone="secondary">
          {question}
        </Text>
      )}
      <Text type="name" style={styles.action}>
        {action}
      </Text>
    </Touchable>
  )
}
