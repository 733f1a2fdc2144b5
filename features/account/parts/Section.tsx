import type {ReactNode} from 'react'
import {View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  section: {marginTop: space.xl},
  title: {
    paddingBottom: space.m,
    marginBottom: space.m,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderBottomColor,
  },
  rows: {overflow: 'hidden'},
}))

/** A part of the page, below its name. */
export function Section({title, children}: {title: string; children?: ReactNode}) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <View style={styles.section}>
      <Text type="heading" style={styles.title}>
        {translate(title)}
      </Text>
      <View style={styles.rows}>{children}</View>
    </View>
  )
}
