import {StyleSheet, View} from 'react-native'

import type {WishlistCollection} from '@/api/records/wishlists'
import {MenuRow} from '@/ui/forms/MenuRow'
import {Radio} from '@/ui/forms/Radio'
import {Image} from '@/ui/images/Image'
import {PlusIcon} from '@/ui/icons/PlusIcon'
import {PagedList} from '@/ui/lists/PagedList'
import type {ShownList} from '@/ui/lists/shownList'
import {colors} from '@/ui/theme/colors'
import {Skeleton} from '../chooser/Skeleton'
import {WishlistRow} from '../chooser/WishlistRow'

type Props = {
  lists: ShownList<WishlistCollection>
  chosen?: WishlistCollection
  onChoose: (list: WishlistCollection) => void
  isOpen: boolean
  setIsOpen: (isOpen: boolean) => void
  /** What choosing one does. */
  title: string
  /** The product, which stands in for a wishlist without a picture. */
  picture?: string | null
  showOwners: boolean
  onCreate: () => void
}

const styles = StyleSheet.create({
  list: {height: 160},
  round: {width: 32, height: 32, borderRadius: 16},
  plus: {alignItems: 'center', justifyContent: 'center', backgroundColor: colors.accent},
})

/** A new wishlist, or one of those that there are, which a second press shows. */
export function PickWishlist({
  lists,
  chosen,
  onChoose,
  isOpen,
  setIsOpen,
  title,
  picture,
  showOwners,
  onCreate,
}: Props) {
  return (
    <View>
      <MenuRow
        title="Create a new category"
        icon={
          <View style={[styles.round, styles.plus]}>
            <PlusIcon size={18} color={colors.white} />
          </View>
        }
        onPress={onCreate}
      />
      {chosen && (
        <MenuRow
          title={title}
          icon={<Image style={styles.round} source={chosen.cover_img || picture} contentFit="cover" alt="" />}
          isOpen={isOpen}
          onPress={() => setIsOpen(!isOpen)}
        />
      )}
      {(isOpen || !chosen) && (
        <View style={styles.list} role="radiogroup">
          <PagedList
            list={lists}
            extraData={chosen?.id}
            renderItem={({item}) => (
              <WishlistRow
                collection={item}
                role="radio"
                isOn={item.id === chosen?.id}
                showOwner={showOwners}
                onPress={() => onChoose(item)}
              >
                <Radio isChosen={item.id === chosen?.id} />
              </WishlistRow>
            )}
            skeleton={<Skeleton />}
            empty="No wishlists yet"
          />
        </View>
      )}
    </View>
  )
}
