import {View} from 'react-native'

import {config} from '@/platform/config'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {radius, space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  block: {alignItems: 'center', gap: space.m, paddingVertical: space.l},
  text: {textAlign: 'center'},
  phrase: {
    alignSelf: 'stretch',
    padding: space.l,
    borderWidth: 1,
    borderRadius: radius.field,
    borderColor: theme.borderBottomColor,
  },
}))

/** Offers to look elsewhere for a brand that VESK doesn't know. */
export function WebSearch({phrase, onPress}: {phrase: string; onPress: () => void}) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <View style={styles.block}>
      <Text type="heading">{translate('No Vesk Results')}</Text>
      <Text type="body" style={styles.text}>{`There are no results for “${phrase}”`}</Text>
      <Text type="name" tone="success" style={styles.text}>
        {translate('Search online and find your favourite brand here')}
      </Text>
      <View style={styles.phrase}>
        <Text type="body">{phrase}</Text>
      </View>
      <Button kind="small" title="Search" onPress={onPress} />
      {!!config.searchDomain && <Text type="note">{`${translate('Powered by')} ${config.searchDomain}`}</Text>}
      <Text type="note" tone="secondary" style={styles.text}>
        {translate('By using this search on Vesk you plant a tree.')}
      </Text>
    </View>
  )
}
