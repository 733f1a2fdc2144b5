import type {ReactNode} from 'react'
import {View} from 'react-native'

import {bottomMenuHeightNewSafeAreaView} from '@/ui/frame/menuHeight'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    paddingHorizontal: 40,
    paddingBottom: bottomMenuHeightNewSafeAreaView,
  },
  disc: {
    width: 96,
    height: 96,
    borderRadius: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: space.m,
    backgroundColor: theme.themeGrayBackgroundColor,
  },
  text: {textAlign: 'center'},
}))

/** A tab that has nothing to list: what it is about. */
export function QuietTab({icon, title, text}: {icon: ReactNode; title: string; text: string}) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <View style={styles.page}>
      <View style={styles.disc}>{icon}</View>
      <Text type="heading" style={styles.text}>
        {translate(title)}
      </Text>
      <Text type="body" tone="secondary" style={styles.text}>
        {translate(text)}
      </Text>
    </View>
  )
}
