import type {ContentBlock} from '@/api/records/blocks'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useAppStore} from '@/store'
import {useNavigate} from '@/ui/navigate'
import type {CardHost} from './host'

/** What a block does for its cards where the screen around it doesn't, and how it tells the server of taps. */
export const useBlockHost = ({meta_data}: ContentBlock, sessionActionView: string) => {
  const store = useAppStore()
  const navigate = useNavigate()
  const {send} = useServer({outlives: true})

  const report = (action: 'click_block_item' | 'click_block_user', data?: object) => {
    const {recommendations, auth} = store.getState()
    const body = {
      bid: meta_data?.block_id,
      action,
      data,
      session_id: recommendations.sessionID,
      clientId: auth.clientId,
    }
    void send('POST', api.recommendationsAction, {body, silent: true})
  }
  const markClicked = (id: Id, type: string) => report('click_block_item', {id, type})
  const host: CardHost = {
    open: (id, kind) => {
      markClicked(id, kind)
      navigate('ProductDetailsScreen', {productId: id, visitFromForYou: true})
    },
    openShop: (url, id, couponData) =>
      navigate('ExternalProductCartScreen', {selectedItem: {url, id}, sessionActionView, couponData}),
    markClicked,
  }
  return {host, markUserAsClicked: () => report('click_block_user')}
}
