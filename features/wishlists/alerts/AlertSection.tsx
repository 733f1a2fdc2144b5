import {StyleSheet, View} from 'react-native'

import {madeFrom} from '@/api/moments'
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
import {useMarked} from '../marks'
import {alertLine} from '../rows/priceLine'
import {ProductTile} from '../rows/ProductTile'
import type {useItemSheets} from '../useItemSheets'
import type {AlertPages} from './useAlertPages'

type Handlers = {
  onPress: (alert: PriceAlertEntry) => void
  /** Opens the sheet behind the star, or behind the drop. */
  onMark: ReturnType<typeof useItemSheets>['show']
}
type Props = Handlers & {title: string; pages: AlertPages}

const styles = StyleSheet.create({
  section: {gap: space.m, paddingTop: space.xl},
  head: {paddingHorizontal: space.page},
  tiles: {flexDirection: 'row', gap: space.m, paddingLeft: space.page, overflow: 'hidden'},
  star: {position: 'absolute', top: -4, left: -4},
  drop: {position: 'absolute', top: -4, right: -4},
})

/** The product of an alert, as lists of products have it. */
const productOf = ({product, type, below, below_percent, wishlist_item_id}: PriceAlertEntry) => ({
  ...product,
  price_alert_data: {type, below, below_percent, wishlist_item_id},
})

function AlertTile({alert, onPress, onMark}: Handlers & {alert: PriceAlertEntry}) {
  const product = useMarked(madeFrom(alert, productOf))
  const {name, img, wishlist, url} = product
  return (
    <ProductTile name={name} picture={img} line={alertLine(product, alert)} onPress={() => onPress(alert)}>
      <IconButton
        label="Wishlist"
        of={name}
        isOn={!!wishlist}
        style={styles.star}
        onPress={() => onMark({subject: product, open: 'wishlist'})}
      >
        <StarIcon size={22} color={colors.orange} filled={wishlist} />
      </IconButton>
      {!!url && (
        <IconButton
          label="Price Alert"
          of={name}
          style={styles.drop}
          onPress={() => onMark({subject: product, open: 'alert'})}
        >
          <PriceDropIcon size={22} color={colors.accent} filled />
        </IconButton>
      )}
    </ProductTile>
  )
}

/** Some of the price alerts, side by side. */
export function AlertSection({title, pages, ...handlers}: Props) {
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
        <Strip items={items} pages={pages} renderItem={alert => <AlertTile alert={alert} {...handlers} />} />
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
