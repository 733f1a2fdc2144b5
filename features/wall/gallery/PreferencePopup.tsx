import {Dialog} from '@/ui/overlay/Dialog'
import {Text} from '@/ui/Text'
import {size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

export type PreferenceRow = 'product' | 'color' | 'brand'

export type PreferencePopupProps = {
  kind: 'more' | 'less'
  rows: PreferenceRow[]
  onChoose: (row: PreferenceRow) => void
  onClose: () => void
}

const useStyles = themed(theme => ({
  row: {
    minHeight: size.row,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.l,
    marginTop: -1,
    borderTopWidth: 1,
    borderTopColor: theme.borderBottomColor,
  },
}))

/** The event and the words of a choice. */
export const preferenceText = (kind: PreferencePopupProps['kind'], row: PreferenceRow) =>
  `Show me ${kind} of this ${row}`

/** Asks what a member wants to see more of, or less. */
export function PreferencePopup({kind, rows, onChoose, onClose}: PreferencePopupProps) {
  const styles = useStyles()
  return (
    <Dialog aria-label={`Show me ${kind}`} onDismiss={onClose}>
      {rows.map(row => (
        <Touchable key={row} style={styles.row} aria-label={preferenceText(kind, row)} onPress={() => onChoose(row)}>
          <Text type="body">
            Show me {kind} of this <Text type="name">{row}</Text>
          </Text>
        </Touchable>
      ))}
    </Dialog>
  )
}
