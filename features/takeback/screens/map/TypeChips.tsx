import {useRef} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import type {TakeBackType} from '@/api/records/takeback'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {Text} from '@/ui/Text'
import {size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const colorsOfTypes = new Map([
  ['SCHOOL', '#FFD9A2'],
  ['RETAILER', '#83BFFA'],
  ['CHARITY', '#D6D4FC'],
])
const otherColor = '#C6C6C6'

const useStyles = themed(theme => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    height: size.touch,
    minWidth: size.touch,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: size.touch / 2,
    backgroundColor: theme.searchBarBackground,
  },
  all: {backgroundColor: theme.isDark ? '#AEE8B3' : otherColor},
}))
const styles = StyleSheet.create({
  row: {gap: space.m, paddingHorizontal: space.page, paddingVertical: space.m},
  picture: {width: 35, height: 35, marginLeft: -10, borderRadius: 17.5},
})

type Props = {
  types: readonly TakeBackType[]
  /** The name of the chosen one; without it all are. */
  chosen?: string
  onChoose: (name: string) => void
}

/** Of whom the map shows points. */
export function TypeChips({types, chosen, onChoose}: Props) {
  const {chip, all} = useStyles()
  const translate = useTranslate()
  const {width} = useAppSize()
  const row = useRef<ScrollView>(null)
  return (
    <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      <Touchable style={[chip, !chosen && all]} isOn={!chosen} onPress={() => onChoose('ALL')}>
        <Text type="chip" tone={chosen ? 'main' : 'ink'}>
          {translate('All')}
        </Text>
      </Touchable>
      {types.map(({name, title, img}) => {
        const isChosen = name === chosen
        return (
          <Touchable
            key={name}
            style={[chip, isChosen && {backgroundColor: colorsOfTypes.get(name) ?? otherColor}]}
            isOn={isChosen}
            onPress={() => onChoose(name)}
            onLayout={({nativeEvent: {layout}}) => {
              // It may have been chosen elsewhere, and stand beyond the edge.
              const end = layout.x + layout.width + space.page
              if (isChosen) row.current?.scrollTo({x: Math.max(0, end - width), animated: false})
            }}
          >
            <Image source={img} contentFit="cover" contentPosition="right" style={styles.picture} alt="" />
            <Text type="chip" tone={isChosen ? 'ink' : 'main'}>
              {title}
            </Text>
          </Touchable>
        )
      })}
    </ScrollView>
  )
}
