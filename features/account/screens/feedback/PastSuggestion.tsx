import {StyleSheet, View} from 'react-native'

import type {PastFeedback} from '@/api/records/support'
import {dateTime} from '@/lib/dates'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Card} from '@/ui/Card'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  top: {flexDirection: 'row', justifyContent: 'space-between', gap: space.m},
})

export function PastSuggestion({suggestion: {subject, description, created_at}}: {suggestion: PastFeedback}) {
  const translate = useTranslate()
  return (
    <Card>
      <View style={styles.top}>
        <Text type="name">{translate(subject)}</Text>
        <Text type="note" tone="secondary">
          {dateTime(created_at)}
        </Text>
      </View>
      <Text type="body">{description}</Text>
    </Card>
  )
}
