import {View} from 'react-native'

import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Dialog} from '@/ui/overlay/Dialog'
import {Text} from '@/ui/Text'
import {radius, space, themed} from '@/ui/theme/themed'
import type {Sent} from './useFeedback'

const longest = 90

const useStyles = themed(theme => ({
  card: {gap: space.l, padding: space.page},
  text: {textAlign: 'center'},
  sent: {gap: space.m, padding: space.l, borderRadius: radius.picture, backgroundColor: theme.themeGrayBackgroundColor},
}))

/** Shows what was sent. */
export function ThanksModal({sent: {topic, text}, onClose}: {sent: Sent; onClose: () => void}) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <Dialog aria-label={translate('Thank You!')} style={styles.card} onDismiss={onClose}>
      <Text type="display" style={styles.text}>
        {translate('Thank You!')}
      </Text>
      <Text type="input" style={styles.text}>
        {translate('Suggestion Submitted')}
      </Text>
      <View style={styles.sent}>
        <Text type="name" style={styles.text}>
          {`${translate('Topic: ')}${translate(topic)}`}
        </Text>
        <Text type="body" style={styles.text}>
          {text.length > longest ? `${text.slice(0, longest)} ...` : text}
        </Text>
      </View>
      <Button title="Close" onPress={onClose} />
    </Dialog>
  )
}
