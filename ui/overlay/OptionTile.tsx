import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {useTranslate} from '../i18n/useTranslate'
import {SwipeGrayBtn} from '../lists/SwipeGrayBtn'
import {Text} from '../Text'
import {space} from '../theme/themed'

type Props = {
  /** In English. */
  title: string
  icon: ReactNode
  /** It turns against somebody, or takes something away. */
  isDanger?: boolean
  disabled?: boolean
  onPress: () => void
}

const styles = StyleSheet.create({
  tile: {flex: 1, width: 'auto'},
  content: {alignItems: 'center', gap: space.s},
})

/** One of a few options that stand side by side in a sheet. */
export function OptionTile({title, icon, isDanger, disabled, onPress}: Props) {
  const translate = useTranslate()
  return (
    <SwipeGrayBtn
      customStyles={styles.tile}
      handleClick={onPress}
      disabled={disabled}
      text={
        <View style={styles.content}>
          {icon}
          <Text type="note" tone={isDanger ? 'danger' : 'main'}>
            {translate(title)}
          </Text>
        </View>
      }
    />
  )
}
