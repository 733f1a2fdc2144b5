import type {ReactNode} from 'react'

import type {Label} from '../i18n/translate'
import {useTranslate} from '../i18n/useTranslate'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {size, space, themed} from '../theme/themed'
import {Touchable, type TouchableProps} from '../Touchable'

type Props = Label &
  Pick<TouchableProps, 'disabled' | 'aria-label'> & {
    /** Whether it is the chosen one; a chip without that only acts. */
    isChosen?: boolean
    /** One of several of which one is chosen; they stand in a view with the role "radiogroup". */
    isRadio?: boolean
    /** Stands behind the name, such as a cross. */
    icon?: ReactNode
    onPress: () => void
  }

const useStyles = themed(theme => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    minHeight: size.chip,
    minWidth: size.touch,
    maxWidth: '100%',
    paddingVertical: space.s,
    paddingHorizontal: 14,
    borderRadius: size.chip / 2,
    backgroundColor: theme.homeConnectBackground,
  },
  chosen: {backgroundColor: colors.deepGreen},
  name: {flexShrink: 1, textAlign: 'center'},
}))

const around = (size.touch - size.chip) / 2
const reach = {top: around, bottom: around}

/** A short choice among others. */
export function Chip({title, name, isChosen, isRadio, icon, ...touchable}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const state = isRadio ? ({role: 'radio', 'aria-checked': !!isChosen} as const) : {isOn: isChosen}
  return (
    <Touchable style={[styles.chip, isChosen && styles.chosen]} hitSlop={reach} {...state} {...touchable}>
      <Text type="chip" tone={isChosen ? 'white' : 'main'} style={styles.name}>
        {name ?? translate(title)}
      </Text>
      {icon}
    </Touchable>
  )
}
