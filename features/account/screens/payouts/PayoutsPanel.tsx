import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  box: {alignItems: 'center', gap: space.l},
  text: {textAlign: 'center'},
  about: {width: '80%', textAlign: 'center'},
})

type Props = {title: string; about: string; note: string; children: ReactNode}

/** Invites to an outside service that pays the earnings out. */
export function PayoutsPanel({title, about, note, children}: Props) {
  const translate = useTranslate()
  return (
    <View style={styles.box}>
      <Text type="heading" style={styles.text}>
        {translate(title)}
      </Text>
      <Text type="body" style={styles.about}>
        {translate(about)}
      </Text>
      {children}
      <Text type="note" tone="secondary" style={styles.text}>
        {translate(note)}
      </Text>
    </View>
  )
}
