import {ResellOrdersFilterList} from '@/features/orders/ResellOrdersFilterList'
import {ResellPurchaseFilterList} from '@/features/orders/ResellPurchaseFilterList'
import {NewMyWardrobe} from '@/features/wardrobe/grid/NewMyWardrobe'
import {NewListingHeader} from '@/features/wardrobe/NewListingHeader'
import type {ScreenProps} from '@/ui/screen'
import {Hub} from './Hub'
import {ResellSwapActionBtnList} from './ResellSwapActionBtnList'

/** Selling on the outside marketplace; offers and orders are those of all sales. */
export function PreEbay({route}: ScreenProps<'PreEbayScreen'>) {
  const initialStatus = route.params?.initialStatus || undefined
  return (
    <Hub
      title="eBay"
      prefix="ebay"
      renderTabs={(tabs, active, open) => (
        <ResellSwapActionBtnList
          items={tabs.map(({id, title: name}) => ({id, name, action: () => open(id)}))}
          activeStatusId={active}
        />
      )}
      newHeader={<NewListingHeader />}
      newItems={{redirectToEbayFormAfterPress: true}}
      myItems={[
        ['Active items for sale', ['My items for sale', 'listings'], ['Offers received', 'itemOrders']],
        ['Past listings', ['Sold items', 'itemOrders'], ['Refused items', 'itemOrders']],
      ]}
      myOrders={[
        ['Active', ['Purchased items', 'myOrders'], ['Offers sent', 'myOrders']],
        ['Past orders', ['Purchased items', 'myOrders']],
      ]}
      lists={{
        listings: <NewMyWardrobe routeDisplayStatusProps="resell" isResellOrSwap ignoreSort />,
        itemOrders: <ResellOrdersFilterList isResellOrSwap />,
        myOrders: <ResellPurchaseFilterList key={initialStatus?.key} isResellOrSwap initialStatus={initialStatus} />,
      }}
      params={route.params}
    />
  )
}
