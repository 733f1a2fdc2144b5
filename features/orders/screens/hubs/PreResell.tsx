import type {ScreenProps} from '@/ui/screen'
import {Hub} from './Hub'
import {salesIn} from './salesIn'

/** Selling, and what was bought from others. */
export function PreResell({route}: ScreenProps<'PreResellScreen'>) {
  return (
    <Hub
      title="Resell"
      prefix="resell"
      newListingId="resell_new_listing"
      tip="RESELL"
      tipLabel="Resell Video"
      newItems={{redirectToResellFormAfterPress: true}}
      {...salesIn(route.params?.initialStatus)}
      params={route.params}
    />
  )
}
