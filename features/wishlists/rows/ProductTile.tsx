import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {IconButton} from '@/ui/forms/IconButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {MoreIcon} from '@/ui/icons/MoreIcon'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import type {priceLine} from './priceLine'

type Props = {
  name?: string
  picture?: string | null
  line?: ReturnType<typeof priceLine>
  onPress: () => void
  /** Opens what can be done with it. */
  onMenu?: () => void
  /** Stands over the picture's corners. */
  children?: ReactNode
}

const styles = StyleSheet.create({
  picture: {width: '100%', aspectRatio: 1, borderRadius: radius.picture, backgroundColor: colors.picture},
  texts: {paddingTop: space.s},
  prices: {flexDirection: 'row', gap: space.m, minHeight: 16},
  struck: {textDecorationLine: 'line-through'},
  menu: {position: 'absolute', top: -4, right: -4},
})

/** A product in a `Strip`, with its price below. */
export function ProductTile({name, picture, line, onPress, onMenu, children}: Props) {
  const translate = useTranslate()
  const {width} = useAppSize()
  const label = [name || translate('Item'), line?.price, line?.target].filter(Boolean).join(', ')
  return (
    <View style={{width: width / 3 + 10}}>
      <Touchable aria-label={label} onPress={onPress}>
        <Image
          style={styles.picture}
          source={picture || imageConstants.noPicture}
          recyclingKey={picture ?? ''}
          contentFit="cover"
          alt=""
        />
        <View style={styles.texts}>
          <Text type="note" numberOfLines={1}>
            {name}
          </Text>
          {line && (
            <View style={styles.prices}>
              <Text type="note" tone={line.isStruck ? 'secondary' : 'main'} style={line.isStruck && styles.struck}>
                {line.price}
              </Text>
              {!!line.target && (
                <Text type="note" tone="success">
                  {line.target}
                </Text>
              )}
            </View>
          )}
        </View>
      </Touchable>
      {children}
      {onMenu && (
        <IconButton label="More options" of={name} style={styles.menu} onPress={onMenu}>
          <MoreIcon size={20} color={colors.ink} />
        </IconButton>
      )}
    </View>
  )
}
