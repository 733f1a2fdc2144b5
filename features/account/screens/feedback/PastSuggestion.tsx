import {View} from 'react-native'

import type {PastFeedback} from '@/api/records/support'
import {dateTime} from '@/lib/dates'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {radius, space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  card: {
    gap: space.m,
    padding: space.l,
    borderWidth: 1,
    borderColor: theme.borderBottomColor,
    borderRadius: radius.card,
    backgroundColor: theme.homeGrayBackground,
  },
  top: {flexDirection: 'row', justifyContent: 'space-between', gap: space.m},
}))

export function PastSuggestion({suggestion: {subject, description, created_at}}: {suggestion: PastFeedback}) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Text type="name">{translate(subject)}</Text>
        <Text type="note" tone="secondary">
          {dateTime(created_at)}
        </Text>
      </View>
      <Text type="body">{description}</Text>
    </View>
  )
}
