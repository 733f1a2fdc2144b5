import {StyleSheet} from 'react-native'

import type {Charity} from '@/api/records/charities'
import {withQuery} from '@/api/route'
import {useOpenOutsidePage} from '@/features/blocks/useBlockLink'
import {Screen} from '@/ui/frame/Screen'
import {schoolDrawing} from '@/ui/icons/drawings'
import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {PagedList} from '@/ui/lists/PagedList'
import {usePagedList} from '@/ui/lists/usePagedList'
import {useNavigate} from '@/ui/navigate'
import {space} from '@/ui/theme/themed'
import {CardsSkeleton} from '../../CardsSkeleton'
import {GivingCard} from '../../GivingCard'
import {kinds, type Kind} from '../../kinds'
import type {Way} from '../findWay'
import {choiceMode, choiceQuery} from './choiceMode'

const styles = StyleSheet.create({list: {padding: space.page}})

const noSchools = <EmptyListPlaceholder icon={schoolDrawing} height={100} title="No Schools Available" />

/** Who receives what is given: those that take it in the way that was chosen before. */
export function ChoiceList({kind, way}: {kind: Kind; way?: Way}) {
  const navigate = useNavigate()
  const openOutside = useOpenOutsidePage('DONATE_DISCOVER_CHARITY_LIST')
  const mode = choiceMode(kind, way)
  const list = usePagedList(() => mode && withQuery(kinds[kind].list, choiceQuery(kind, mode)))
  const isCharity = kind === 'charity'
  const hasStep = !!mode?.step && (isCharity || !!list.items.length)

  const choose = ({id, username = '', micro_donations_url}: Charity) => {
    if (!mode) return
    const {title, code, leadsTo} = mode
    const tab = isCharity ? {donateDefaultTab: true} : {veskForGoodDefaultTab: true}
    if (leadsTo === 'shops') navigate('UserPublicProfileScreen', {username, ...tab, showMap: true})
    else if (leadsTo === 'money' && micro_donations_url) openOutside(micro_donations_url)
    else if (leadsTo === 'money') navigate('UserPublicProfileScreen', {username, ...tab, initShowMicroDonation: true})
    else if (isCharity) navigate('DonateDiscoverSelectItemsScreen', {selectedDonationType: title, charityId: id})
    else
      navigate('SchoolDiscoverSelectItemsScreen', {
        entitlement: code === 'SWAP' ? 'SWAP' : 'VIRTUAL_SCHOOL',
        schoolId: id,
      })
  }

  return (
    <Screen menu title={hasStep ? mode.step : undefined}>
      <PagedList
        list={list}
        empty={isCharity ? '' : noSchools}
        skeleton={<CardsSkeleton count={7} />}
        gap={space.gap}
        contentContainerStyle={styles.list}
        renderItem={({item}) => (
          <GivingCard
            logo={item.logo}
            name={item.company_name || item.name || item.username}
            description={item.description}
            onPress={() => choose(item)}
          />
        )}
      />
    </Screen>
  )
}
