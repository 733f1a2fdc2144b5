import {View, type LayoutChangeEvent, type StyleProp, type ViewStyle} from 'react-native'

import {eachCapitalised} from '@/lib/capitalised'
import {useTranslate} from '../i18n/useTranslate'
import {useConfirm} from '../overlay/useConfirm'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, shadow, space, themed} from '../theme/themed'
import {Touchable} from '../Touchable'

type Props = {
  itemsCount: number
  /** A key such as "donate", or a label that is translated already. */
  actionName: string
  handleSubmit: () => void
  handleCancel: () => void
  /** In the shop browser at most five may be selected. */
  isBrowser?: boolean
  /** The action may also run with nothing selected, once confirmed. */
  allowToCountinueWithoutSelectedIds?: boolean
  containerCustomStyles?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
}

const useStyles = themed(theme => ({
  bar: {
    position: 'absolute',
    zIndex: 1,
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    gap: space.m,
    padding: space.l,
    borderTopLeftRadius: radius.card,
    borderTopRightRadius: radius.card,
    backgroundColor: theme.themeGrayBackgroundColor,
    boxShadow: shadow.bar,
  },
  count: {fontSize: 12, color: theme.themeMainFontColor},
  button: {
    width: '66.6%',
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.card,
    backgroundColor: colors.accent,
  },
  cancel: {backgroundColor: theme.homeConnectBackground},
  dimmed: {opacity: 0.5},
  label: {fontSize: 13, color: colors.white},
  cancelLabel: {color: theme.themeMainFontColor},
}))

const shownNames = new Map([
  ['recycle', 'upcycle'],
  ['donate_external', 'donate'],
])

/** Lies over the lower end of a list while rows are selected for an action. */
export function ListSelectedItems({itemsCount, actionName, handleSubmit, handleCancel, ...rest}: Props) {
  const {isBrowser, allowToCountinueWithoutSelectedIds, containerCustomStyles, onLayout} = rest
  const styles = useStyles()
  const translate = useTranslate()
  const confirm = useConfirm()
  const withoutItems = !itemsCount && allowToCountinueWithoutSelectedIds
  const isDisabled = !itemsCount && !withoutItems
  const count = isBrowser ? `(${itemsCount}/5)` : itemsCount

  return (
    <View style={[styles.bar, containerCustomStyles]} onLayout={onLayout}>
      <Text style={styles.count}>
        You have selected {count} {itemsCount === 1 ? 'item' : 'items'}
      </Text>
      <Touchable
        style={styles.button}
        disabled={isDisabled}
        hitSlop={2}
        onPress={() => {
          if (withoutItems)
            confirm('Do You wish to continue donation without selecting any item?', 'Continue', handleSubmit)
          else handleSubmit()
        }}
      >
        <Text font="ClashDisplayVariableMedium" style={styles.label}>
          {withoutItems ? 'Continue' : eachCapitalised(shownNames.get(actionName) ?? actionName)}
        </Text>
      </Touchable>
      <Touchable style={[styles.button, styles.cancel]} hitSlop={2} onPress={handleCancel}>
        <Text font="ClashDisplayVariableMedium" style={[styles.label, styles.cancelLabel]}>
          {eachCapitalised(translate('Cancel'))}
        </Text>
      </Touchable>
    </View>
  )
}
