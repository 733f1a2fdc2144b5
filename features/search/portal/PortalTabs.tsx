import {ScrollView, StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

export type PortalTab = {title: 'Users' | 'Drag and Drop'}

type Props = {
  tabs: readonly PortalTab[]
  shown: PortalTab['title']
  onPress: (title: PortalTab['title']) => void
}

const styles = StyleSheet.create({
  bar: {flexGrow: 0, flexShrink: 0},
  row: {gap: space.l, paddingHorizontal: space.page},
  tab: {minHeight: size.touch, justifyContent: 'center'},
  line: {height: 3, marginTop: space.s},
  shown: {backgroundColor: colors.accent},
})

/** What one can do with the members whom a search lists. */
export function PortalTabs({tabs, shown, onPress}: Props) {
  const translate = useTranslate()
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.bar}
      contentContainerStyle={styles.row}
    >
      {tabs.map(({title}) => (
        <Touchable
          key={title}
          style={styles.tab}
          role="tab"
          aria-selected={title === shown}
          onPress={() => onPress(title)}
        >
          <Text type="name" tone={title === shown ? 'success' : 'main'}>
            {translate(title)}
          </Text>
          <View style={[styles.line, title === shown && styles.shown]} />
        </Touchable>
      ))}
    </ScrollView>
  )
}
