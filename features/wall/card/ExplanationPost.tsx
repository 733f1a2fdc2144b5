import {StyleSheet, View} from 'react-native'

import {config} from '@/platform/config'
import {Text} from '@/ui/Text'
import {Image} from '@/ui/images/Image'
import {radius} from '@/ui/theme/themed'

type Props = {
  explanationPostTitle?: string
  explanationPostDescription?: string
  explanationPostImgUrl?: string
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 15,
    paddingTop: 30,
    paddingBottom: 40,
    paddingHorizontal: 20,
    borderRadius: radius.card,
    backgroundColor: '#F7F7F7',
  },
  title: {fontSize: 26, lineHeight: 32, textAlign: 'center'},
  text: {fontSize: 16, lineHeight: 22, textAlign: 'center'},
  drawing: {width: 40, height: 20, marginTop: 10},
})

/** Says what a block of recommendations is about. Its colours are those of paper, in every theme. */
export function ExplanationPost({explanationPostTitle, explanationPostDescription, explanationPostImgUrl}: Props) {
  return (
    <View style={styles.card}>
      <Text type="title" tone="ink" style={styles.title}>
        {explanationPostTitle}
      </Text>
      <Text type="body" tone="ink" style={styles.text}>
        {explanationPostDescription}
      </Text>
      <Image
        source={explanationPostImgUrl || `${config.webAppUrl}/images/explanation_logo.svg`}
        style={styles.drawing}
        contentFit="contain"
        alt=""
      />
    </View>
  )
}
