import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'

import type {LinkTarget} from '@/api/records/blocks'
import type {ItemAction} from '@/api/records/items'
import {capitalised} from '@/lib/capitalised'
import {useAppDispatch, useAppSelector} from '@/store'
import {getSelectedItemActions} from '@/store/selectedItemActions'
import {MenuRow} from '@/ui/forms/MenuRow'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {Text} from '@/ui/Text'
import {Image} from '@/ui/images/Image'
import {colors} from '@/ui/theme/colors'
import {radius, size, space} from '@/ui/theme/themed'

type Props = {
  /** What is offered, where it isn't the item menu's own list. */
  items?: readonly ItemAction[]
  /** The titles or keys of what runs with the item. */
  checked: string[]
  onChoose: (action: ItemAction) => void
  onChooseChild: (link: LinkTarget) => void
}

const styles = StyleSheet.create({
  icon: {width: 30, height: 30},
  badge: {
    paddingHorizontal: space.m,
    borderRadius: radius.pill,
    overflow: 'hidden',
    lineHeight: size.badge,
    backgroundColor: colors.deepGreen,
  },
  // Below the title, not below its icon.
  children: {paddingLeft: 42},
})

const Skeleton = () => (
  <View style={{gap: space.gap}}>
    {[1, 2, 3, 4, 5].map(bar => (
      <Shimmer key={bar} height={size.row} radius={7} />
    ))}
  </View>
)

/** What the server offers to do with an item; some of it in several ways. */
export function CareOptions({items, checked, onChoose, onChooseChild}: Props) {
  const translate = useTranslate()
  const own = useAppSelector(state => state.selectedItemActions.items)
  const actions = items ?? own
  const [openId, setOpenId] = useState<ItemAction['id']>()

  const dispatch = useAppDispatch()
  const isMissing = !actions.length
  // Who follows a link to an item comes past the page that loads them.
  useEffect(() => {
    if (isMissing) dispatch(getSelectedItemActions())
  }, [dispatch, isMissing])

  if (isMissing) return <Skeleton />
  return actions.map(action => {
    const {id, key, title, img, available, children} = action
    const isOpen = openId === id
    const isClosed = !available && !children?.length
    const press = () => {
      if (!children?.length) onChoose(action)
      else setOpenId(isOpen ? undefined : id)
    }
    return (
      <View key={id}>
        <MenuRow
          title={title}
          icon={<Image style={styles.icon} source={img} contentFit="contain" alt="" />}
          isOpen={children?.length ? isOpen : undefined}
          disabled={isClosed}
          onPress={press}
        >
          {(checked.includes(title) || checked.includes(capitalised(key ?? ''))) && (
            <Text type="tag" tone="white" style={styles.badge}>
              {translate('ACTIVE')}
            </Text>
          )}
        </MenuRow>
        {isOpen && (
          <View style={styles.children}>
            {children?.map(child => (
              <MenuRow key={child.title} title={child.title} onPress={() => onChooseChild(child.link)} />
            ))}
          </View>
        )}
      </View>
    )
  })
}
