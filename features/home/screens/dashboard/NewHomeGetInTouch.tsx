import {StyleSheet} from 'react-native'

import {useOpenOutsidePage} from '@/features/blocks/useBlockLink'
import {useLog} from '@/lib/useLog'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {size} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {description?: string; websiteUrlText?: string; websiteUrl?: string}

const styles = StyleSheet.create({
  lines: {minHeight: size.touch, alignItems: 'center', justifyContent: 'center'},
  link: {textDecorationLine: 'underline'},
})

/** The way to the people behind the app. */
export function NewHomeGetInTouch({description, websiteUrlText, websiteUrl}: Props) {
  const translate = useTranslate()
  const openOutside = useOpenOutsidePage()
  const log = useLog()
  const open = () => {
    log('open_browser', {
      place: 'Home',
      category: 'Get In Touch',
      tap_element: 'Get In Touch',
      component: 'NewHomeGetInTouch',
    })
    if (websiteUrl) openOutside(websiteUrl)
  }
  return (
    <Touchable style={styles.lines} onPress={open}>
      <Text type="note" tone="secondary">
        {translate(description)}
      </Text>
      <Text type="note" tone="secondary" style={styles.link}>
        {translate(websiteUrlText)}
      </Text>
    </Touchable>
  )
}
