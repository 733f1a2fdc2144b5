import {View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Loaded} from '@/ui/lists/Loaded'
import {Shimmer} from '@/ui/lists/Shimmer'
import {space} from '@/ui/theme/themed'
import {CartSummary} from '../../CartSummary'
import type {Totals} from './useCart'

function Skeleton() {
  const translate = useTranslate()
  return (
    <View style={{gap: space.l}} role="progressbar" aria-label={translate('Loading')}>
      <Shimmer width="40%" height={20} />
      {[1, 2, 3].map(row => (
        <Shimmer key={row} height={16} />
      ))}
    </View>
  )
}

/** What the chosen things cost in the chosen way; nothing older stands there meanwhile. */
export const Summary = ({totals, isFixed}: {totals: Totals; isFixed?: boolean}) => (
  <Loaded record={totals} isPart skeleton={<Skeleton />} isFresh>
    {amounts => (
      <CartSummary
        subTotal={amounts.sub_total}
        shipping={amounts.shipping}
        buyerProtection={amounts.buyer_protection}
        paymentFee={amounts.payment_fee}
        total={amounts.total}
        isFixed={isFixed}
      />
    )}
  </Loaded>
)
