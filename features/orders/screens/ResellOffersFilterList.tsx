import type {WardrobeAnswer} from '@/api/records/wardrobe'
import {api} from '@/api/table'
import {Screen} from '@/ui/frame/Screen'
import {usePagedList} from '@/ui/lists/usePagedList'
import {FreshTabs} from '@/ui/tabs/FreshTabs'
import {ProductRows} from './ProductRows'

const empty = 'No orders yet'

// The `price` of an own item is what its owner once paid.
const read = ({items, info}: WardrobeAnswer) => ({
  items: Array.isArray(items)
    ? items.map(item => ({...item, price: item.actual_price, currency: item.actual_currency}))
    : [],
  info,
})

function OnSale() {
  const list = usePagedList(page => api.getWardrobe(page, 10, {statuses: 'resell', bought: 0}), {
    read: answer => read(answer),
  })
  return <ProductRows list={list} itemOf={item => item} empty={empty} />
}

function Sales({status}: {status: 'PAID' | 'DELIVERED'}) {
  const list = usePagedList(page => api.getOrders(page, 10, 'SOLD', status))
  return <ProductRows list={list} itemOf={({item}) => item} empty={empty} />
}

/** The own items on sale, and those that were sold. */
export const ResellOffersFilterList = () => (
  <Screen menu title="Resale Offers">
    <FreshTabs
      tabs={['Active', 'Waiting', 'Ended']}
      renderTab={tab => (tab === 'Active' ? <OnSale /> : <Sales status={tab === 'Waiting' ? 'PAID' : 'DELIVERED'} />)}
    />
  </Screen>
)
