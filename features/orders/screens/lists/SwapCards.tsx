import {View} from 'react-native'

import type {StatusChip, SwapEntry, SwapOrder, SwapRequest} from '@/api/records/orders'
import {useAppSelector} from '@/store'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {OrderedItem} from './OrderedItem'
import {OrderFrame} from '../../OrderFrame'
import {OrderHeader} from '../../OrderHeader'
import {rowViewType} from '../../rules'

type Opened = {
  /** The list around. */
  type: 'OFFER' | 'REQUEST'
  activeStatusType: StatusChip['type']
}

/** What comes under one header: a request, several that one label serves, or the swap made of them. */
function SwapCard({requests, swap, ...opened}: {requests: SwapRequest[]; swap?: SwapOrder | SwapRequest} & Opened) {
  const viewer = useAppSelector(({auth}) => auth.user?.username)
  const translate = useTranslate()
  const navigate = useNavigate()
  const [first] = requests
  const viewType = first && rowViewType(viewer, 'swap', first)
  const {type, activeStatusType} = opened

  return (
    <OrderFrame>
      {first && <OrderHeader item={first} viewType={viewType} />}
      {requests.map(({id, item}) => (
        <OrderedItem key={id} item={item} />
      ))}
      {swap ? (
        <Button
          title="Swap Details"
          onPress={() =>
            navigate('OrderDetailsScreen', {
              orderId: swap.id,
              order: swap,
              orderType: 'swap',
              type,
              activeStatusType: activeStatusType ?? undefined,
            })
          }
        />
      ) : viewType === 'OFFER' ? (
        <Button
          kind="small"
          title="Buy a shipping label"
          onPress={() => navigate('GenerateSwapLabelScreen', {selectedProductIDS: requests.map(({id}) => id)})}
        />
      ) : (
        viewType && (
          <View style={{gap: space.m}}>
            <Button kind="small" title="Get a shipping label" disabled onPress={() => {}} />
            <Text type="note" tone="secondary" style={{textAlign: 'center'}}>
              {translate('Waiting for payment')}
            </Text>
          </View>
        )
      )}
    </OrderFrame>
  )
}

/** An entry of a list of swaps, which may be several cards. */
export function SwapCards({entry, ...opened}: {entry: SwapEntry} & Opened) {
  if (entry.type === 'REQUEST') return <SwapCard requests={[entry]} swap={entry} {...opened} />
  if (entry.type === 'REQUESTS_GROUP') return <SwapCard requests={entry.requests} {...opened} />
  if (entry.type === 'SWOP') return <SwapCard requests={entry.requests ?? []} swap={entry} {...opened} />
  return (
    <View style={{gap: space.l}}>
      {entry.requests?.map(one => (
        <SwapCards key={`${one.type} ${one.id}`} entry={one} {...opened} />
      ))}
    </View>
  )
}
