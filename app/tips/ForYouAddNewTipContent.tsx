import {StyleSheet, View} from 'react-native'
import Svg, {Path} from 'react-native-svg'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {TipCard} from './TipCard'
import {TipVideo} from './TipVideo'

const styles = StyleSheet.create({
  card: {maxWidth: 300, minHeight: 260},
  heading: {fontSize: 25, lineHeight: 32},
  lines: {flex: 1, justifyContent: 'center', gap: 12, paddingVertical: space.l},
  line: {fontSize: 12, textAlign: 'center'},
})

/** Says what the Add button below is for. */
export function ForYouAddNewTipContent({videoUrl}: {videoUrl?: string | null}) {
  const translate = useTranslate()
  const {themeMainFontColor} = useTheme()
  if (videoUrl) return <TipVideo uri={videoUrl} />
  return (
    <TipCard style={styles.card}>
      <Text type="title" tone="main" style={styles.heading}>
        {translate('Add Button')}
      </Text>
      <View style={styles.lines}>
        <Text type="body" style={styles.line}>
          {translate('Add items to your digital wardrobe ')}
        </Text>
        <Text type="body" style={styles.line}>
          {translate('Add pictures from your camera roll to post your outfit of the day')}
        </Text>
      </View>
      <Svg width={30} height={50} viewBox="0 0 30 50" aria-hidden>
        <Path
          d="M15 2v44M4 35l11 12 11-12"
          fill="none"
          stroke={themeMainFontColor}
          strokeWidth={2.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </TipCard>
  )
}
