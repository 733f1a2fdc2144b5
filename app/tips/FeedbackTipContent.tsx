import {useState} from 'react'
import {View} from 'react-native'

import {config} from '@/platform/config'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, shadow, size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'
import {useCloseTip} from './useCloseTip'

const picture = `${config.webAppUrl}/images/feedback/feedbackPopupImg.png`

const useStyles = themed(theme => ({
  card: {
    width: '80%',
    maxWidth: 340,
    alignItems: 'center',
    gap: space.l,
    paddingTop: space.xl,
    borderRadius: radius.sheet,
    overflow: 'hidden',
    backgroundColor: theme.isDark ? theme.themeMainBackgroundColor : '#F7F7F7',
    borderWidth: theme.isDark ? 1 : 0,
    borderColor: theme.borderBottomColor,
    boxShadow: shadow.floating,
  },
  picture: {width: 95, aspectRatio: 1},
  heading: {
    paddingHorizontal: space.xl,
    fontSize: 18,
    lineHeight: 25,
    textAlign: 'center',
    color: theme.themeMainFontColor,
  },
  button: {
    alignSelf: 'stretch',
    minHeight: size.button,
    marginTop: space.m,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.card,
    backgroundColor: colors.accent,
  },
  label: {fontSize: 18, color: colors.white},
}))

/** Invites to the feedback form. */
export function FeedbackTipContent() {
  const styles = useStyles()
  const translate = useTranslate()
  const navigate = useNavigate()
  const close = useCloseTip()
  const [hasPicture, setHasPicture] = useState(true)
  const handleFeedback = () => {
    close()
    navigate('FeedbackScreen')
  }
  return (
    <View style={styles.card}>
      {hasPicture && (
        <Image
          style={styles.picture}
          source={picture}
          contentFit="contain"
          alt=""
          onError={() => setHasPicture(false)}
        />
      )}
      <Text font="ClashDisplayVariableSemibold" style={styles.heading}>
        {translate('Help us make VESK your favourite shopping app!')}
      </Text>
      <Touchable style={styles.button} onPress={handleFeedback}>
        <Text font="ClashDisplayVariableSemibold" style={styles.label}>
          {translate('Give Feedback')}
        </Text>
      </Touchable>
    </View>
  )
}
