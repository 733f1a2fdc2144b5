import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'

import type {ProductVariant} from '@/api/records/shops'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'
import {colourName} from './colourName'
import {colourOf, coloursOf} from './variants'

const useStyles = themed(theme => ({
  title: {paddingHorizontal: space.page},
  row: {paddingHorizontal: space.page, gap: space.m},
  chip: {minWidth: 40, height: size.touch, alignItems: 'center', justifyContent: 'center'},
  word: {
    minWidth: 40,
    padding: 10,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: theme.isDark ? theme.themeGraySecondFontColor : colors.text,
  },
  ring: {padding: 3, borderWidth: 1, borderRadius: 19, borderColor: 'transparent'},
  swatch: {width: 30, height: 30, borderRadius: 15},
  /** White on a white page, black on a black one. */
  edge: {borderWidth: StyleSheet.hairlineWidth, borderColor: theme.themeGraySecondFontColor},
  chosen: {borderColor: colors.accent},
  label: {textAlign: 'center'},
}))

type ChoiceProps = {name: string; isChosen: boolean; onPress: () => void; children?: ReactNode}

/** One of several; without a picture of its own its name stands in a box. */
function Choice({name, isChosen, onPress, children}: ChoiceProps) {
  const styles = useStyles()
  return (
    <Touchable role="radio" aria-checked={isChosen} aria-label={name} style={styles.chip} onPress={onPress}>
      <View style={[children ? styles.ring : styles.word, isChosen && styles.chosen]}>
        {children ?? (
          <Text type="caption" style={styles.label}>
            {name}
          </Text>
        )}
      </View>
    </Touchable>
  )
}

function Choices({title, value, children}: {title: string; value?: string | null; children: ReactNode}) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <View>
      <Text type="row" style={styles.title}>
        {[translate(title), value].filter(Boolean).join(': ')}
      </Text>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={translate(title)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {children}
      </ScrollView>
    </View>
  )
}

type ColoursProps = {variants: readonly ProductVariant[]; current?: ProductVariant; onChoose: (at: number) => void}

export function Colours({variants, current, onChoose}: ColoursProps) {
  const styles = useStyles()
  const translate = useTranslate()
  const places = coloursOf(variants)
  if (!places.length) return null
  return (
    <Choices title="Colour" value={current?.color}>
      {places.map(at => {
        const variant = variants[at]!
        const {color_image, color_hex} = variant
        return (
          <Choice
            key={colourOf(variant)}
            name={variant.color || translate(color_hex ? colourName(color_hex) : 'Colour')}
            isChosen={!!current && colourOf(current) === colourOf(variant)}
            onPress={() => onChoose(at)}
          >
            {color_image ? (
              <Image style={styles.swatch} source={color_image} alt="" />
            ) : (
              color_hex && <View style={[styles.swatch, styles.edge, {backgroundColor: color_hex}]} />
            )}
          </Choice>
        )
      })}
    </Choices>
  )
}

type SizesProps = {sizes?: readonly string[]; chosen?: string; onChoose: (name: string) => void}

export const Sizes = ({sizes, chosen, onChoose}: SizesProps) =>
  sizes?.length ? (
    <Choices title="Size">
      {sizes.map(name => (
        <Choice key={name} name={name} isChosen={name === chosen} onPress={() => onChoose(name)} />
      ))}
    </Choices>
  ) : null
