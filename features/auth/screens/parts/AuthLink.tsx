import {Text} from '@/ui/Text'
import {size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const useStyles = themed(theme => ({
  link: {
    alignSelf: 'center',
    minHeight: size.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
  },
  question: {fontSize: 15, lineHeight: 20, color: theme.themeGraySecondFontColor},
  action: {fontSize: 15, lineHeight: 20, color: theme.themeMainFontColor, textDecorationLine: 'underline'},
}))

type Props = {
  question?: string
  action: string
  onPress: () => void
}

/** A line that leads from one sign-in screen to another. */
export function AuthLink({question, action, onPress}: Props) {
  const styles = useStyles()
  return (
    <Touchable role="link" onPress={onPress} style={styles.link}>
      {!!question && <Text style={styles.question}>{question}</Text>}
      <Text font="ClashDisplayVariableSemibold" style={styles.action}>
        {action}
      </Text>
    </Touchable>
  )
}
