import {View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {LoadFailure} from '@/ui/lists/LoadFailure'
import {Shimmer} from '@/ui/lists/Shimmer'
import {space} from '@/ui/theme/themed'
import {CartSummary} from '../../CartSummary'
import type {Totals} from './useCart'

/** What the chosen things cost in the chosen way; nothing older stands there meanwhile. */
export function Summary({totals: {amounts, isLoading, retry}, isFixed}: {totals: Totals; isFixed?: boolean}) {
  const translate = useTranslate()
  if (isLoading)
    return (
      <View style={{gap: space.l}} role="progressbar" aria-label={translate('Loading')}>
        <Shimmer width="40%" height={20} />
        {[1, 2, 3].map(row => (
          <Shimmer key={row} height={16} />
        ))}
      </View>
    )
  if (retry) return <LoadFailure onRetry={() => void retry()} />
  return (
    amounts && (
      <CartSummary
        subTotal={amounts.sub_total}
        shipping={amounts.shipping}
        buyerProtection={amounts.buyer_protection}
        paymentFee={amounts.payment_fee}
        total={amounts.total}
        isFixed={isFixed}
      />
    )
  )
}
