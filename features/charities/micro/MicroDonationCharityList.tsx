import {StyleSheet} from 'react-native'

import type {Charity} from '@/api/records/charities'
import {withQuery} from '@/api/route'
import {api} from '@/api/table'
import {CharityCard} from '@/features/donations/CharityCard'
import {OrderSkeleton} from '@/features/orders/OrderSkeleton'
import {Screen} from '@/ui/frame/Screen'
import {PagedList} from '@/ui/lists/PagedList'
import {usePagedList} from '@/ui/lists/usePagedList'
import {Overlay} from '@/ui/overlay/Overlay'
import {space} from '@/ui/theme/themed'

type Props = {
  handleCharitySubmit: (charity: Charity) => void
  handleGoBack: () => void
}

const styles = StyleSheet.create({list: {padding: space.page}})

/** Asks who receives a small gift of money, over the screen that wants to know. */
export function MicroDonationCharityList({handleCharitySubmit, handleGoBack}: Props) {
  const charities = usePagedList(() => withQuery(api.getCharityList, {MICRO_DONATIONS: 1}))
  return (
    <Overlay isModal onDismiss={handleGoBack}>
      <Screen title="Choose Charity" onBack={handleGoBack}>
        <PagedList
          list={charities}
          empty="No charities found"
          skeleton={<OrderSkeleton />}
          gap={space.l}
          contentContainerStyle={styles.list}
          renderItem={({item}) => <CharityCard charity={item} onPress={() => handleCharitySubmit(item)} />}
        />
      </Screen>
    </Overlay>
  )
}
