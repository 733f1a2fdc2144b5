import {useEffect} from 'react'
import {View} from 'react-native'

import type {ItemStatuses} from '@/api/records/wardrobe'
import {isInStatus} from '@/lib/itemStatus'
import {priceText} from '@/lib/price'
import {useAppDispatch, useAppSelector} from '@/store'
import {getDeliveryMethods} from '@/store/deliveryMethods'
import {space} from '@/ui/theme/themed'
import {Labelled} from './Labelled'

/** What the cheapest parcel costs, whichever way the seller has chosen. */
export function Postage({statuses, isUpcycleProduct}: {statuses?: ItemStatuses; isUpcycleProduct?: boolean}) {
  const dispatch = useAppDispatch()
  const first = useAppSelector(state => state.deliveryMethods.items[0])
  const isSent = !isUpcycleProduct && (isInStatus('resell', statuses) || isInStatus('swap', statuses))
  // Guests who follow a link come past the page that loads them.
  const isMissing = isSent && !first
  useEffect(() => {
    if (isMissing) dispatch(getDeliveryMethods())
  }, [dispatch, isMissing])

  if (!isSent) return null
  return (
    <View style={{paddingHorizontal: space.page}}>
      <Labelled label="Postage from:">{first ? priceText(first.price, first.currency ?? '') : '0'}</Labelled>
    </View>
  )
}
