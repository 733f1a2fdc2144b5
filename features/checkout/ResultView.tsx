import {ScrollView, StyleSheet} from 'react-native'
import {SvgXml} from 'react-native-svg'

import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {Logo} from '@/ui/images/Logo'
import {space} from '@/ui/theme/themed'

type Props = {
  /** The picture of whom the order went to. */
  logo?: string | null
  /** As SVG text: how it ended, at a glance. */
  drawing: string
  /** All texts are English. */
  title: string
  texts: string[]
  heading?: string
  button?: string
  onPress?: () => void
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, justifyContent: 'center', gap: space.l, padding: space.page, paddingVertical: space.xl},
  logo: {alignSelf: 'center'},
  centred: {textAlign: 'center'},
  button: {marginTop: space.m},
})

/** How something ended: a title, what it means, and the way on. */
export function ResultView({logo, drawing, title, texts, heading, button, onPress}: Props) {
  const translate = useTranslate()
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {!!logo && <Logo url={logo} side={60} style={styles.logo} />}
      <SvgXml xml={drawing} height={70} aria-hidden />
      <Text type="display" style={styles.centred}>
        {translate(title)}
      </Text>
      {texts.map(text => (
        <Text key={text} type="body" tone="secondary" style={styles.centred}>
          {translate(text)}
        </Text>
      ))}
      {!!heading && (
        <Text type="heading" style={styles.centred}>
          {translate(heading)}
        </Text>
      )}
      {!!button && <VeskButton title={button} fill customStyles={styles.button} onPress={onPress} />}
    </ScrollView>
  )
}
