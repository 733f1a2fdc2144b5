import type {ReactNode} from 'react'

import {useTranslate} from '../i18n/useTranslate'
import {Text} from '../Text'
import {size, space, themed} from '../theme/themed'
import {Touchable} from '../Touchable'

type Props = {
  /** In English. */
  title: string
  icon?: ReactNode
  /** It takes something away for good. */
  isDanger?: boolean
  disabled?: boolean
  onPress: () => void
}

const useStyles = themed(theme => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    minHeight: size.row,
    paddingHorizontal: space.l,
    // At the top of a card or a list, the first row's line falls outside.
    marginTop: -1,
    borderTopWidth: 1,
    borderTopColor: theme.borderBottomColor,
  },
}))

/** What can be done at once, as a row of an `ActionsModal`. */
export function ActionRow({title, icon, isDanger, ...touchable}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <Touchable style={styles.row} {...touchable}>
      {icon}
      <Text type="name" tone={isDanger ? 'danger' : 'main'}>
        {translate(title)}
      </Text>
    </Touchable>
  )
}
