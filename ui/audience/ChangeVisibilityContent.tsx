import {Pressable, View, type StyleProp, type ViewStyle} from 'react-native'

import type {Visibility} from '@/api/records/common'
import {useTranslate} from '../i18n/useTranslate'
import {GlobeIcon} from '../icons/GlobeIcon'
import {LockIcon} from '../icons/LockIcon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {space, themed} from '../theme/themed'
import {audienceTexts} from './audiences'

type Props = {
  /** The host saves it. */
  handleSetProductVisibility: (visibility: Visibility) => void
  /** What was chosen since the host opened; wins over the stored audience. */
  visibilityChangedName?: Visibility | ''
  productVisibility?: Visibility
  customRowStyles?: StyleProp<ViewStyle>
}

const useStyles = themed(theme => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: space.l, minHeight: 68, paddingHorizontal: space.l},
  divided: {borderBottomWidth: 1, borderBottomColor: theme.borderBottomColor},
  pressed: {opacity: 0.7},
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: theme.isDark ? theme.homeConnectBackground : '#EFEFEF',
  },
  texts: {flex: 1},
  name: {fontSize: 15, lineHeight: 20, color: theme.themeMainFontColor},
  about: {fontSize: 12, lineHeight: 17, color: theme.themeMainFontColor},
  radio: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    borderWidth: 2,
    borderColor: '#cecece',
  },
  checked: {borderColor: colors.accent},
  dot: {width: 10, height: 10, borderRadius: 5, backgroundColor: colors.accent},
}))

const choices = [
  {value: 'EVERYBODY', name: 'Public', Icon: GlobeIcon},
  {value: 'PRIVATE', name: 'Private', Icon: LockIcon},
] as const

/** Lets the user choose who may see a thing. */
export function ChangeVisibilityContent({handleSetProductVisibility, customRowStyles, ...shown}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const current = shown.visibilityChangedName || shown.productVisibility
  return (
    <View role="radiogroup">
      {choices.map(({value, name, Icon}, at) => (
        <Pressable
          key={value}
          style={({pressed}) => [styles.row, !at && styles.divided, pressed && styles.pressed, customRowStyles]}
          accessibilityRole="radio"
          accessibilityLabel={`${translate(name)} - ${translate(audienceTexts[value])}`}
          accessibilityState={{checked: current === value}}
          onPress={() => handleSetProductVisibility(value)}
        >
          <View style={styles.circle}>
            <Icon size={20} />
          </View>
          <View style={styles.texts}>
            <Text font="ClashDisplayVariableSemibold" style={styles.name}>
              {translate(name)}
            </Text>
            <Text style={styles.about}>{translate(audienceTexts[value])}</Text>
          </View>
          <View style={[styles.radio, current === value && styles.checked]}>
            {current === value && <View style={styles.dot} />}
          </View>
        </Pressable>
      ))}
    </View>
  )
}
