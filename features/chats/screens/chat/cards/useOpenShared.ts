import type {ChatMessage, SharedItem} from '@/api/records/chats'
import {newVisit, useNavigate, useOpenLink} from '@/ui/navigate'

/** Leads to what a member has sent. */
export const useOpenShared = () => {
  const navigate = useNavigate()
  const openLink = useOpenLink()

  return (item: SharedItem, screen?: ChatMessage['screen']) => {
    switch (item.type) {
      case 'USER':
        return navigate('UserProfileScreen', {username: item.username})
      case 'RESO':
        return navigate('MainScreen', {
          eventIds: [item.meta_data.id],
          tab: 'other-wardrobes',
          wardrobeGeneratedTokenRedirect: newVisit(),
        })
      case 'SOCIAL_POST':
      case 'COUPON':
        return item.link?.screen && openLink(item.link.screen, item.link.params)
      case 'WISHLIST':
        return navigate('WishlistCollectionScreen', {id: item.id})
      case 'STYLING':
        return navigate('OutfitDetailsScreen', {id: item.id})
      case 'ADMIN_POST':
        return navigate('MainScreen', {tab: 'pre-loved'})
      case 'ITEM':
        if (!item.external && screen === 'social') return navigate('SocialListScreen', {shareId: item.id})
        if (!item.external) return navigate('ProductDetailsScreen', {productId: item.id})
    }
    return navigate('ExternalProductCartScreen', {
      selectedItem: {...item, url: item.url ?? undefined, sale_price: item.sale_price ?? undefined},
      sessionActionView: 'CHAT',
    })
  }
}
