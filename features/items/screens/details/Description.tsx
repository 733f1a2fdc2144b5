import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  text: {paddingHorizontal: space.page, color: theme.isDark ? theme.themeGraySecondFontColor : '#5F5F5F'},
}))

/** What the owner writes about the item. */
export function Description({text}: {text?: string}) {
  const styles = useStyles()
  return text ? (
    <Text type="body" style={styles.text}>
      {text}
    </Text>
  ) : null
}
