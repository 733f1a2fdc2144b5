import {StyleSheet} from 'react-native'

import {Text} from '@/ui/Text'
import {size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  link: {
    alignSelf: 'center',
    minHeight: size.touch,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: space.s,
  },
  question: {textAlign: 'center'},
  action: {textAlign: 'center', textDecorationLine: 'underline'},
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
        <Text type="body" tone="secondary" style={styles.question}>
          {question}
        </Text>
      )}
      <Text type="name" style={styles.action}>
        {action}
      </Text>
    </Touchable>
  )
}
