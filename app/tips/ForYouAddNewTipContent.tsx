import {View} from 'react-native'
import Svg, {Path} from 'react-native-svg'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {TipCard} from './TipCard'
import {TipVideo} from './TipVideo'

const useStyles = themed(theme => ({
  card: {maxWidth: 300, minHeight: 260},
  heading: {fontSize: 25, lineHeight: 32, fontWeight: 'bold', color: theme.themeMainFontColor},
  lines: {flex: 1, justifyContent: 'center', gap: 12, paddingVertical: space.l},
  line: {fontSize: 12, lineHeight: 18, textAlign: 'center', color: theme.themeMainFontColor},
}))

/** Says what the Add button below is for. */
export function ForYouAddNewTipContent({videoUrl}: {videoUrl?: string | null}) {
  const styles = useStyles()
  const translate = useTranslate()
  const {themeMainFontColor} = useTheme()
  if (videoUrl) return <TipVideo uri={videoUrl} />
  return (
    <TipCard style={styles.card}>
      <Text font="ClashDisplayVariableSemibold" style={styles.heading}>
        {translate('Add Button')}
      </Text>
      <View style={styles.lines}>
        <Text style={styles.line}>{translate('Add items to your digital wardrobe ')}</Text>
        <Text style={styles.line}>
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
