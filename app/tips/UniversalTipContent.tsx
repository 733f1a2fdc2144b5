import {StyleSheet} from 'react-native'

import type {Tip} from '@/api/records/tips'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {TipCard} from './TipCard'
import {TipVideo} from './TipVideo'

const styles = StyleSheet.create({text: {marginTop: space.l, textAlign: 'center'}})

/** Any tip that has no content of its own. */
export function UniversalTipContent({title, description, video_url, styles: given}: Tip) {
  if (video_url) return <TipVideo uri={video_url} />
  return (
    <TipCard style={{maxWidth: 340}} exitColor={given?.exitColor}>
      {!!title && (
        <Text type="heading" style={styles.text}>
          {title}
        </Text>
      )}
      {!!description && (
        <Text type="body" tone="secondary" style={styles.text}>
          {description}
        </Text>
      )}
    </TipCard>
  )
}
