import {View} from 'react-native'

import {IconButton} from '@/ui/forms/IconButton'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {radius, size, space, themed} from '@/ui/theme/themed'
import type {HintName} from './useHints'

const hints = {
  SEARCH_FRIEND: {
    title: 'Search\n for friends',
    description: 'Find friends on VESK',
    button: 'Search',
    screen: 'SearchV2Screen',
  },
  CONNECT_CONTACTS: {
    title: 'Connect your\n contacts',
    description: 'Follow people you know',
    button: 'Connect',
    screen: 'InviteFriendsScreen',
  },
} as const

const useStyles = themed(theme => ({
  area: {gap: space.l, paddingVertical: space.xl},
  heading: {textAlign: 'center'},
  boxes: {flexDirection: 'row', gap: space.gap},
  box: {
    width: '48%',
    gap: space.m,
    padding: space.l,
    borderRadius: radius.card,
    backgroundColor: theme.themeGrayBackgroundColor,
  },
  // Alone, it stands where it stood beside the other one.
  last: {marginLeft: 'auto'},
  close: {position: 'absolute', top: 0, right: 0},
  description: {flex: 1},
  button: {minHeight: size.smallButton},
}))

/** Ways to find people to write to. */
export function BottomOptions({names, onClose}: {names: readonly HintName[]; onClose: (name: HintName) => void}) {
  const styles = useStyles()
  const translate = useTranslate()
  const navigate = useNavigate()
  if (!names.length) return null
  return (
    <View style={styles.area}>
      <Text type="heading" style={styles.heading}>
        {translate('Don’t be shy, find your friends')}
      </Text>
      <View style={styles.boxes}>
        {names.map(name => {
          const {title, description, button, screen} = hints[name]
          return (
            <View key={name} style={[styles.box, name === 'CONNECT_CONTACTS' && styles.last]}>
              <Text type="name">{translate(title)}</Text>
              <Text type="note" tone="secondary" style={styles.description}>
                {translate(description)}
              </Text>
              <VeskButton
                title={button}
                size="large"
                fill
                customContentStyle={styles.button}
                onPress={() => navigate(screen)}
              />
              <IconButton label="Close" of={translate(button)} style={styles.close} onPress={() => onClose(name)}>
                <CloseIcon size={16} />
              </IconButton>
            </View>
          )
        })}
      </View>
    </View>
  )
}
