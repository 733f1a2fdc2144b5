import {StyleSheet, View} from 'react-native'

import {useAppSelector} from '@/store'
import {useTranslate} from '../i18n/useTranslate'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {size} from '../theme/themed'
import {Touchable} from '../Touchable'
import {options, type Option} from './useHeaderActions'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', borderTopWidth: 1, borderBottomWidth: 1, borderColor: colors.accent},
  option: {width: '33.33%', minHeight: size.touch, alignItems: 'center', justifyContent: 'center'},
  mark: {position: 'absolute', bottom: 0, width: 32, height: 3, borderRadius: 2, backgroundColor: colors.accent},
})

/** The pages of the main screen, with the one in front marked. */
export function HeaderOptions({onPress}: {onPress: (option: Option) => void}) {
  const translate = useTranslate()
  const active = useAppSelector(state => state.activeHeaderOption.name)
  return (
    <View style={styles.row}>
      {options.map(option => {
        const isActive = option.name === active
        return (
          <Touchable
            key={option.name}
            style={styles.option}
            accessibilityState={{selected: isActive}}
            aria-current={isActive ? 'page' : undefined}
            onPress={() => onPress(option)}
          >
            <Text type={isActive ? 'name' : 'row'} tone={isActive ? 'accent' : 'main'}>
              {translate(option.label)}
            </Text>
            {isActive && <View style={styles.mark} />}
          </Touchable>
        )
      })}
    </View>
  )
}
