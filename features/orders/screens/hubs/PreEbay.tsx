import {NewListingHeader} from '@/features/wardrobe/NewListingHeader'
import type {ScreenProps} from '@/ui/screen'
import {Hub} from './Hub'
import {ResellSwapActionBtnList} from './ResellSwapActionBtnList'
import {salesIn} from './salesIn'

/** Selling on the outside marketplace; offers and orders are those of all sales. */
export function PreEbay({route}: ScreenProps<'PreEbayScreen'>) {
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
      {...salesIn(route.params?.initialStatus)}
      params={route.params}
    />
  )
}
