import type {ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'

import type {Amount, Flag} from '@/api/records/common'
import type {Id} from '@/api/route'
import {withSign} from '@/lib/price'
import {Tick} from '@/ui/forms/Tick'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {imageConstants} from '@/ui/images/imageConstants'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, share, size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'
import {ResellType} from './ResellType'

export type ProductOnListProps = {
  img?: string | null
  name?: string
  quantity?: number
  price?: Amount
  currency?: string
  productId: Id
  handleProductRedirect?: (id: Id, name?: string) => void
  buttonElement?: ReactNode
  topSenderContent?: ReactNode
  bottomSenderContent?: ReactNode
  /** Shows a tick box, which `isTicked` fills. */
  handleCheckboxClick?: (isTicked: boolean) => void
  isTicked?: boolean
  checkboxText?: string
  isResellForCharity?: Flag
  isResellForSchool?: Flag
  isPresell?: Flag
  pictureStyle?: StyleProp<ViewStyle>
  /** Its price stands beside the name, which makes the row lower. */
  isLow?: boolean
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12},
  picture: {
    alignSelf: 'flex-start',
    width: 90,
    aspectRatio: 0.85,
    overflow: 'hidden',
    borderRadius: radius.picture,
  },
  image: {...StyleSheet.absoluteFill, backgroundColor: colors.picture},
  texts: {flex: 1, gap: space.s},
  head: {flexDirection: 'row', flexWrap: 'wrap', gap: space.m},
  name: share,
  button: {flexDirection: 'row'},
  price: {alignSelf: 'flex-end', marginTop: 'auto'},
  tick: {
    minWidth: size.touch,
    height: size.touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.m,
    marginVertical: -space.m,
  },
})
type TickProps = Pick<ProductOnListProps, 'isTicked' | 'checkboxText' | 'name'> & {
  onChange: (isTicked: boolean) => void
}

function TickBox({isTicked = false, checkboxText, name, onChange}: TickProps) {
  const translate = useTranslate()
  return (
    <Touchable
      role="checkbox"
      aria-checked={isTicked}
      aria-label={[translate(checkboxText || 'Select'), name].filter(Boolean).join(', ')}
      style={styles.tick}
      onPress={() => onChange(!isTicked)}
    >
      {!!checkboxText && <Text type="note">{translate(checkboxText)}</Text>}
      <Tick isOn={isTicked} />
    </Touchable>
  )
}

/** An item in an order, a swap or a parcel, with room for what its list adds. */
export function ProductOnList({productId, img, name, quantity, price, currency, ...rest}: ProductOnListProps) {
  const {handleProductRedirect, handleCheckboxClick, buttonElement, topSenderContent, bottomSenderContent} = rest
  const {isTicked, checkboxText, pictureStyle, isLow, ...badges} = rest
  const translate = useTranslate()
  const cost = !!currency && price !== undefined && (
    <Text type="input" font="ClashDisplayVariableSemibold" style={!isLow && styles.price}>
      {withSign(price, currency)}
    </Text>
  )
  return (
    <View style={{gap: space.m}}>
      {topSenderContent}
      <View style={styles.row}>
        <Touchable
          aria-label={name}
          style={[styles.picture, pictureStyle]}
          onPress={handleProductRedirect && (() => handleProductRedirect(productId, name))}
        >
          <Image source={img || imageConstants.noPicture} style={styles.image} contentFit="cover" alt="" />
          <ResellType {...badges} />
        </Touchable>
        <View style={styles.texts}>
          <View style={styles.head}>
            <Text type="name" style={styles.name} numberOfLines={2}>
              {name}
            </Text>
            {isLow && cost}
            {handleCheckboxClick && <TickBox {...{isTicked, checkboxText, name}} onChange={handleCheckboxClick} />}
          </View>
          {!!quantity && (
            <Text type="note" tone="secondary">
              {translate('Quantity: ')}
              <Text type="note" font="BodyDemiBold">
                {quantity}
              </Text>
            </Text>
          )}
          {buttonElement && <View style={styles.button}>{buttonElement}</View>}
          {bottomSenderContent}
          {!isLow && cost}
        </View>
      </View>
    </View>
  )
}
