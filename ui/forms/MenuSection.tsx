import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {useTranslate} from '../i18n/useTranslate'
import {Text} from '../Text'
import {space} from '../theme/themed'

const styles = StyleSheet.create({title: {marginBottom: space.m, textTransform: 'uppercase'}})

/** Rows of a hub's menu under their title. */
export function MenuSection({title, children}: {title: string; children: ReactNode}) {
  const translate = useTranslate()
  return (
    <View>
      <Text type="note" tone="secondary" style={styles.title}>
        {translate(title)}
      </Text>
      {children}
    </View>
  )
}
