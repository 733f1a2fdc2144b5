import {LinearGradient} from 'expo-linear-gradient'
import {StyleSheet, View} from 'react-native'
import Svg, {Circle, Path, Rect} from 'react-native-svg'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space, themed} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {Touchable} from '@/ui/Touchable'
import type {SocialAccount} from './socialAccount'

const useStyles = themed(theme => ({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.l, padding: space.page},
  text: {textAlign: 'center'},
  button: {
    width: 250,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.field,
    overflow: 'hidden',
    backgroundColor: theme.themeMainFontColor,
  },
}))

const line = {fill: 'none', stroke: '#bfbfbf', strokeWidth: 1.2, strokeLinejoin: 'round'} as const
const kinds = {
  instagram: {
    title: 'Set Up Your Wardrobe with Instagram',
    subtitle: 'Vesk Wardrobe with Instagram to transfer your pictures to Your Wardrobe',
    label: 'SET UP Instagram',
    caption: 'You will be redirected to Instagram to complete the onboarding process',
    glyph: (
      <>
        <Rect x={3} y={3} width={18} height={18} rx={5} {...line} />
        <Circle cx={12} cy={12} r={4.25} {...line} />
        <Circle cx={17} cy={7} r={0.6} {...line} />
      </>
    ),
  },
  tiktok: {
    title: 'Set Up Your Tiktok',
    subtitle: 'Vesk Wardrobe with Tiktok to transfer your pictures to Your Wardrobe',
    label: 'SET UP Tiktok',
    caption: 'You will be redirected to Tiktok to complete the onboarding process',
    glyph: (
      <Path
        d="M12.5 3v12.25a3.5 3.5 0 1 1-3.5-3.5V8.5a6.75 6.75 0 1 0 6.75 6.75V9.2A8 8 0 0 0 20 10.5V7.25A4.25 4.25 0 0 1 15.75 3z"
        {...line}
      />
    ),
  },
}

/** Stands in place of an account that isn't connected yet. */
export function ConnectSocial({kind, socialClickHander}: {kind: SocialAccount['kind']; socialClickHander: () => void}) {
  const styles = useStyles()
  const translate = useTranslate()
  const {themeMainBackgroundColor} = useTheme()
  const {title, subtitle, label, caption, glyph} = kinds[kind]
  const isInstagram = kind === 'instagram'
  return (
    <View style={styles.page}>
      <Svg width={100} height={100} viewBox="0 0 24 24" aria-hidden>
        {glyph}
      </Svg>
      <Text type="title" tone="main" style={styles.text}>
        {translate(title)}
      </Text>
      <Text type="body" style={styles.text}>
        {translate(subtitle)}
      </Text>
      <Touchable style={styles.button} onPress={socialClickHander}>
        {isInstagram && (
          <LinearGradient
            style={StyleSheet.absoluteFill}
            colors={['#CA1D7E', '#E35157', '#F2703F']}
            start={{x: 0, y: 0}}
            end={{x: 1, y: 0}}
          />
        )}
        <Text type="name" style={{color: isInstagram ? colors.white : themeMainBackgroundColor}}>
          {translate(label)}
        </Text>
      </Touchable>
      <Text type="note" tone="secondary" style={styles.text}>
        {translate(caption)}
      </Text>
    </View>
  )
}
