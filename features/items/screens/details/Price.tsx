import {View} from 'react-native'

import type {Amount} from '@/api/records/common'
import type {ItemStatuses} from '@/api/records/wardrobe'
import {isInStatus} from '@/lib/itemStatus'
import {priceText} from '@/lib/price'
import {Text} from '@/ui/Text'

type Props = {
  statuses?: ItemStatuses
  price?: Amount
  actualPrice?: Amount
  originalCurrency?: string
  actualCurrency?: string
}

/** What the item costs, below what it cost when it was new. */
export function Price({statuses, price, actualPrice, originalCurrency, actualCurrency}: Props) {
  if (!isInStatus('resell', statuses)) return null
  const isReduced = Number(price) > 0 && Number(price) > Number(actualPrice)
  return (
    <View style={{minWidth: 100, alignItems: 'flex-end', gap: 3}}>
      {isReduced && (
        <Text type="caption" style={{textDecorationLine: 'line-through'}}>
          {priceText(price, originalCurrency ?? '')}
        </Text>
      )}
      <Text type="row" style={{fontSize: 18, lineHeight: 24}}>
        {priceText(actualPrice, actualCurrency ?? '')}
      </Text>
    </View>
  )
}
