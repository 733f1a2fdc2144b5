import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import type {CareOption} from '@/api/records/home'
import {useBlockLink} from '@/features/blocks/useBlockLink'
import {MenuRow} from '@/ui/forms/MenuRow'
import {Row} from '@/ui/forms/Row'
import {ChevronDownIcon} from '@/ui/icons/ChevronDownIcon'
import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {ChevronUpIcon} from '@/ui/icons/ChevronUpIcon'
import {Image} from '@/ui/images/Image'
import {colors} from '@/ui/theme/colors'
import {size, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  rows: {paddingHorizontal: space.page, marginTop: space.m, marginBottom: space.xl},
  row: {minHeight: 63, borderTopColor: colors.pink},
  icon: {width: 35, height: 35},
  // Below the title, not below its icon.
  children: {paddingLeft: 47},
})

/** The ways to give a thing a second life. Some unfold into several, one of them at a time. */
export function CareRows({options}: {options: CareOption[]}) {
  const follow = useBlockLink()
  const [open, setOpen] = useState<string>()
  return (
    <View style={styles.rows}>
      {options.map((option, at) => {
        const {title, img, children} = option
        const isOpen = open === title
        const Arrow = !children?.length ? ChevronRightIcon : isOpen ? ChevronUpIcon : ChevronDownIcon
        const press = () => (children?.length ? setOpen(isOpen ? undefined : title) : follow(option, 'untyped'))
        return (
          <View key={`${title}${at}`}>
            <Row
              title={title}
              icon={<Image source={img} style={styles.icon} contentFit="contain" alt="" />}
              aria-expanded={children?.length ? isOpen : undefined}
              style={[styles.row, !at && {borderTopWidth: 0}]}
              onPress={press}
            >
              <Arrow size={size.chevron} color={colors.pink} />
            </Row>
            {isOpen && (
              <View style={styles.children}>
                {children?.map(child => (
                  <MenuRow
                    key={child.title}
                    name={child.title.toUpperCase()}
                    onPress={() => follow(child, 'untyped')}
                  />
                ))}
              </View>
            )}
          </View>
        )
      })}
    </View>
  )
}
