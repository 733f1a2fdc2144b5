import type {Tip} from '@/api/records/tips'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'
import {TipCard} from './TipCard'
import {TipVideo} from './TipVideo'

const useStyles = themed(theme => ({
  title: {
    marginTop: space.l,
    fontSize: 20,
    lineHeight: 26,
    textAlign: 'center',
    color: theme.themeMainFontColor,
  },
  description: {
    marginTop: 12,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: theme.themeGrayFontColor,
  },
}))

/** Any tip that has no content of its own. */
export function UniversalTipContent({title, description, video_url, styles: given}: Tip) {
  const styles = useStyles()
  if (video_url) return <TipVideo uri={video_url} />
  return (
    <TipCard style={{maxWidth: 340}} exitColor={given?.exitColor}>
      {!!title && (
        <Text font="ClashDisplayVariableSemibold" style={styles.title}>
          {title}
        </Text>
      )}
      {!!description && (
        <Text font="BodyNormal" style={styles.description}>
          {description}
        </Text>
      )}
    </TipCard>
  )
}
