import {StyleSheet, View} from 'react-native'

import type {PriceAlertEntry} from '@/api/records/wishlists'
import {IconButton} from '@/ui/forms/IconButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {PriceDropIcon} from '@/ui/icons/PriceDropIcon'
import {StarIcon} from '@/ui/icons/StarIcon'
import {LoadFailure} from '@/ui/lists/LoadFailure'
import {Shimmer} from '@/ui/lists/Shimmer'
import {Strip} from '@/ui/lists/Strip'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {alertLine} from '../rows/priceLine'
import {ProductTile} from '../rows/ProductTile'
import type {AlertPages} from './useAlertPages'

type Props = {
  title: string
  pages: AlertPages
  onPress: (alert: PriceAlertEntry) => void
  onStar: (alert: PriceAlertEntry) => void
  onDrop: (alert: PriceAlertEntry) => void
}

const styles = StyleSheet.create({
  section: {gap: space.m, paddingTop: space.xl},
  head: {paddingHorizontal: space.page},
  tiles: {flexDirection: 'row', gap: space.m, paddingLeft: space.page, overflow: 'hidden'},
  star: {position: 'absolute', top: -4, left: -4},
  drop: {position: 'absolute', top: -4, right: -4},
})

/** Some of the price alerts, side by side. */
export function AlertSection({title, pages, onPress, onStar, onDrop}: Props) {
  const translate = useTranslate()
  const side = useAppSize().width / 3 + 10
  const {items, isLoading, hasFailed, answer} = pages
  const total = answer?.info.total_items
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text type="heading">{translate(title)}</Text>
        {!!total && (
          <Text type="note" tone="secondary">
            {`${total} ${translate(total === 1 ? 'item' : 'items')}`}
          </Text>
        )}
      </View>
      {hasFailed && !items.length && <LoadFailure isPart onRetry={pages.retry} />}
      {items.length ? (
        <Strip
          items={items}
          pages={pages}
          renderItem={alert => (
            <ProductTile
              name={alert.product.name}
              picture={alert.product.img}
              line={alertLine(alert.product, alert)}
              onPress={() => onPress(alert)}
            >
              <IconButton
                label="Wishlist"
                of={alert.product.name}
                isOn={!!alert.product.wishlist}
                style={styles.star}
                onPress={() => onStar(alert)}
              >
                <StarIcon size={22} color={colors.orange} filled={alert.product.wishlist} />
              </IconButton>
              {!!alert.product.url && (
                <IconButton
                  label="Price Alert"
                  of={alert.product.name}
                  style={styles.drop}
                  onPress={() => onDrop(alert)}
                >
                  <PriceDropIcon size={22} color={colors.accent} filled />
                </IconButton>
              )}
            </ProductTile>
          )}
        />
      ) : (
        !hasFailed && (
          <View
            style={styles.tiles}
            role={isLoading ? 'progressbar' : undefined}
            aria-label={isLoading ? translate('Loading') : undefined}
          >
            {[0, 1, 2].map(at => (
              <Shimmer key={at} width={side} height={side} radius={radius.picture} />
            ))}
          </View>
        )
      )}
    </View>
  )
}
