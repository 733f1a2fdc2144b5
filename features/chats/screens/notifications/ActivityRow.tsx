import {View} from 'react-native'

import type {Activity} from '@/api/records/notifications'
import {timeAgo} from '@/lib/dates'
import {withoutMarks} from '@/lib/withoutMarks'
import {Radio} from '@/ui/forms/Radio'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {Html} from '@/ui/Html'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {Avatar} from '@/ui/images/Avatar'
import {SwipeRow} from '@/ui/lists/SwipeRow'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  activity: Activity
  /** Whether it is among the chosen ones, while one chooses. */
  isChosen?: boolean
  onPress: () => void
  onButton: () => void
  onAction: (address?: string) => void
  onRemove: () => void
}

const useStyles = themed(theme => ({
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.page, paddingVertical: space.m},
  main: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: size.row},
  dot: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.accent,
  },
  texts: {flex: 1, gap: 2},
  title: {textTransform: 'uppercase'},
  time: {fontSize: 9, lineHeight: 13, color: theme.themeGraySecondFontColor},
  buttons: {flexDirection: 'row', gap: space.m, paddingLeft: 62 + space.page, paddingBottom: space.m},
  button: {
    alignSelf: 'flex-start',
    minHeight: 27,
    justifyContent: 'center',
    paddingHorizontal: space.l,
    borderWidth: 2,
    borderRadius: 14,
  },
  action: {minWidth: 85},
  low: {minHeight: size.smallButton},
}))
const words = {fontSize: 12, lineHeight: 16}
const reach = {top: 9, bottom: 9}

/** One notification. */
export function ActivityRow({activity, isChosen, onPress, onButton, onAction, onRemove}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const {width} = useAppSize()
  const {title, content, img, color, created_at, read_at, button, actions = []} = activity
  const isChoosing = isChosen !== undefined
  return (
    <SwipeRow action="Remove" of={withoutMarks(content)} onPress={onRemove}>
      <Touchable
        style={styles.row}
        role={isChoosing ? 'checkbox' : 'button'}
        aria-checked={isChosen}
        aria-label={[title, withoutMarks(content), !read_at && translate('Unread')].filter(Boolean).join(', ')}
        onPress={onPress}
      >
        <View style={styles.main}>
          <View>
            <Avatar url={img} place="row" />
            {!read_at && <View style={styles.dot} />}
          </View>
          <View style={styles.texts}>
            {!!title && (
              <Text type="smallName" style={[styles.title, !!color && {color}]} numberOfLines={1}>
                {title}
              </Text>
            )}
            <Html html={`<div>${content}</div>`} style={words} width={width - 100} />
            {!!created_at && <Text style={styles.time}>{timeAgo(created_at)}</Text>}
          </View>
          {isChoosing ? <Radio isChosen={isChosen} /> : <ChevronRightIcon size={size.chevron} />}
        </View>
      </Touchable>
      {(!!button || !!actions.length) && (
        <View style={styles.buttons}>
          {!!button && (
            <Touchable
              style={[styles.button, {borderColor: button.color ?? colors.accent}]}
              hitSlop={reach}
              onPress={onButton}
            >
              <Text type="name" style={[{fontSize: 13}, !!button.color && {color: button.color}]}>
                {button.title}
              </Text>
            </Touchable>
          )}
          {actions.map(action => (
            <VeskButton
              key={action.button}
              title={action.button}
              type={action.color}
              size="large"
              customStyles={styles.action}
              customContentStyle={styles.low}
              onPress={() => onAction(action.execute_url)}
            />
          ))}
        </View>
      )}
    </SwipeRow>
  )
}
