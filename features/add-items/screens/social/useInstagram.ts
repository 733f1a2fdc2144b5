import {useRef} from 'react'

import type {InstagramMedia} from '@/api/records/socialMedia'
import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {useServer} from '@/api/useServer'
import {usePagedList} from '@/ui/lists/usePagedList'
import {entryOf, type SocialAccount} from './socialAccount'
import {useDisconnect} from './useDisconnect'

const selectable = ['IMAGE', 'VIDEO']

/** The member's account at Instagram and its pictures. `signIn` opens the page of Instagram that connects it. */
export const useInstagram = (signIn: () => void) => {
  const {send} = useServer()
  const socials = useRecord(api.activeSocials)
  const isActive = !!socials.record?.active_socials.includes('instagram')
  const profile = useRecord(isActive ? api.instagramProfile : undefined)
  const next = useRef<string>(undefined)
  const media = usePagedList(
    (page: number) => (isActive ? api.instagramMedia(page > 1 ? next.current : undefined) : undefined),
    {
      isChain: true,
      // How many pages there are nobody says.
      read: ({data, info}: InstagramMedia) => {
        next.current = info?.next
        return {
          items: Object.values(data ?? {}).map(medium => entryOf(medium, medium.thumbnail_url || medium.media_url)),
          info: {total_pages: info?.next ? Infinity : 0},
        }
      },
    },
  )

  const {avatar, username, media_count: posts, followers, followings} = profile.record ?? {}
  const hasFailed = isActive ? profile.hasFailed : socials.hasFailed
  const account: SocialAccount = {
    kind: 'instagram',
    isReady: !!socials.record && (!isActive || !!profile.record),
    hasFailed,
    profile: isActive && profile.record ? {avatar, username, posts, followers, followings} : undefined,
    media,
    canSelect: id => {
      const medium = media.items.find(one => one.id === id)
      return selectable.includes(medium?.product.media_type ?? '')
    },
    connect: signIn,
    disconnect: useDisconnect('instagram', socials.reload),
    reload: () => {
      if (!isActive) return void socials.reload()
      void profile.reload()
      media.refresh()
    },
  }
  return {
    account,
    /** Connects the account with the code that Instagram gave. */
    instagramOnLoginSuccess: async (code: string) => {
      const answer = await send('POST', api.socialitesCallbackMobile('instagram'), {
        body: {code, device: 'mobile_app'},
        success: true,
      })
      if (answer.ok) await socials.reload()
      return answer.ok
    },
  }
}
