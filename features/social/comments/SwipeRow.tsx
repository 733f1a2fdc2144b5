import {useRef, type ReactNode} from 'react'
import ReanimatedSwipeable, {type SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable'

import {InfoIcon} from '@/ui/icons/InfoIcon'
import {TrashIcon} from '@/ui/icons/TrashIcon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  /** Whose comment it is. */
  username: string
  isOwn: boolean
  onPress: () => void
  children: ReactNode
}

const useStyles = themed(theme => ({
  row: {backgroundColor: theme.themeMainBackgroundColor},
  action: {width: 70, alignItems: 'center', justifyContent: 'center', gap: 2, backgroundColor: '#F08700'},
  removal: {backgroundColor: '#EF6A6A'},
}))

/** A comment that is dragged to the left to remove it, or to report somebody else's. */
export function SwipeRow({username, isOwn, onPress, children}: Props) {
  const styles = useStyles()
  const row = useRef<SwipeableMethods>(null)
  const label = isOwn ? 'Remove' : 'Report'
  const ActionIcon = isOwn ? TrashIcon : InfoIcon
  return (
    <ReanimatedSwipeable
      ref={row}
      rightThreshold={2}
      overshootRight={false}
      childrenContainerStyle={styles.row}
      renderRightActions={() => (
        <Touchable
          style={[styles.action, isOwn && styles.removal]}
          aria-label={`${label}, ${username}`}
          // Who comes by the keyboard hasn't dragged the row aside.
          onFocus={() => row.current?.openRight()}
          onBlur={() => row.current?.close()}
          onPress={() => {
            row.current?.close()
            onPress()
          }}
        >
          <ActionIcon size={20} color={colors.ink} />
          <Text type="tag" tone="ink">
            {label}
          </Text>
        </Touchable>
      )}
    >
      {children}
    </ReanimatedSwipeable>
  )
}
