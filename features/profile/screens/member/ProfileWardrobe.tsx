import {useState} from 'react'
import {StyleSheet} from 'react-native'

import type {WardrobeItem} from '@/api/records/wardrobe'
import {api} from '@/api/table'
import {FavouriteSheet} from '@/features/wardrobe/actions/FavouriteSheet'
import {entriesOf} from '@/features/wardrobe/gridEntry'
import {SingleGridItem} from '@/features/wardrobe/SingleGridItem'
import {WardrobeSceleton} from '@/features/wardrobe/WardrobeSceleton'
import {useAppDispatch} from '@/store'
import {changesSaved, openAlertMobile} from '@/store/modalAlertMobile'
import {SwitchRow} from '@/ui/forms/SwitchRow'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {hangerDrawing} from '@/ui/icons/drawings'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {PagedList} from '@/ui/lists/PagedList'
import {useKeptRows} from '@/ui/lists/useKeptRows'
import {usePagedList} from '@/ui/lists/usePagedList'
import {space} from '@/ui/theme/themed'

type Props = {
  username: string
  /** What asks for the listings alone. */
  listings: {statuses: string} | {shopStatuses: true}
}

const perPage = 18

const styles = StyleSheet.create({
  list: {paddingHorizontal: space.page, paddingBottom: space.xl},
  switch: {alignSelf: 'flex-end', marginBottom: space.s},
})

/** What a member lets others see of their wardrobe. */
export function ProfileWardrobe({username, listings}: Props) {
  const translate = useTranslate()
  const dispatch = useAppDispatch()
  const [isListing, setIsListing] = useState(false)
  const [menuItem, setMenuItem] = useState<WardrobeItem>()

  const {statuses, shopStatuses}: {statuses?: string; shopStatuses?: boolean} = isListing ? listings : {}
  const items = usePagedList(
    page => api.getCustomerWardrobe(page, perPage, statuses, username, shopStatuses, '400x400'),
    {read: ({items: found, info}) => ({items: entriesOf((found ?? []) as WardrobeItem[]), info})},
  )
  const list = useKeptRows(items)

  const changed = () => {
    dispatch(openAlertMobile('success', changesSaved))
    items.refresh()
  }
  return (
    <>
      <PagedList
        list={list}
        numColumns={3}
        keyExtractor={({product}) => String(product.id)}
        renderItem={({item: {product, imageUrl}}) => (
          <SingleGridItem
            product={product}
            imageUrl={imageUrl}
            handleShowActionBtnModal={setMenuItem}
            translate={translate}
          />
        )}
        header={
          isListing || list.items.length ? (
            <SwitchRow
              label="Show Listings Only"
              value={isListing}
              onPress={() => setIsListing(!isListing)}
              style={styles.switch}
            />
          ) : undefined
        }
        skeleton={<WardrobeSceleton />}
        nextSkeleton={<WardrobeSceleton oneRow />}
        empty={<EmptyListPlaceholder icon={hangerDrawing} height={125} title="Wardrobe is empty" />}
        contentContainerStyle={styles.list}
        onEndReachedThreshold={0.1}
      />
      {menuItem && (
        <FavouriteSheet
          item={menuItem}
          isLike={menuItem.like}
          view="PUBLIC_PROFILE"
          onClose={() => setMenuItem(undefined)}
          onChange={changed}
        />
      )}
    </>
  )
}
