import {isOutfit} from '@/lib/isOutfit'
import {Screen} from '@/ui/frame/Screen'
import {CreateOutfitBtn} from '../CreateOutfitBtn'
import {OutfitsGrid} from '../OutfitsGrid'
import {useOwnStylings} from '../useOwnStylings'

/** All outfits of whoever is signed in. */
export const MyOutfits = () => (
  <Screen menu title="Outfits">
    <OutfitsGrid list={useOwnStylings(isOutfit)} listHeaderComponent={<CreateOutfitBtn />} />
  </Screen>
)
