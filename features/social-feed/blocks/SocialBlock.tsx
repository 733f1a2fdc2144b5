import {StyleSheet, View} from 'react-native'

import type {SocialFeedBlock, SwipeVideo} from '@/api/records/social-feed'
import type {Id} from '@/api/route'
import {useOpenLink} from '@/ui/navigate'
import {Header} from './Header'
import {ImageBlock} from './ImageBlock'
import {SponsoredBlock} from './SponsoredBlock'
import {VideoBlock} from './VideoBlock'
import {wayToAuthor, wayToItem, wayToShop, type Way} from './ways'

/** Shows what can be bought that is like an item, or that a video or a picture shows. */
export type CartHandler = (id: Id, kind: 'video' | 'image' | 'ITEM') => void

type SocialBlockProps = {
  item: SocialFeedBlock
  /** A video plays unless this says otherwise. */
  isVideoPaused?: boolean
  muted?: boolean
  /** Turns the sound on or off; without it a video has no button for that. */
  mutedChangeHandler?: () => void
  /** Shows the video of a post or guide over the whole screen. */
  setFullWidthVideo?: (video: SwipeVideo) => void
  /** Without it nothing has a cart button. */
  cartHandler?: CartHandler
}

const styles = StyleSheet.create({block: {paddingBottom: 30}})

/** One block of the social lists. In a list it needs a `key`, since it keeps what belongs to its video. */
export function SocialBlock({item: block, ...props}: SocialBlockProps) {
  const {isVideoPaused, muted, mutedChangeHandler, setFullWidthVideo, cartHandler} = props
  const openLink = useOpenLink()
  const {meta_data, user, items = []} = block
  const kind = meta_data?.block_type_name
  const [first] = items
  const to = (way?: Way) => way && (() => openLink(way.screen, way.params))
  const openAuthor = to(wayToAuthor(block))

  if (kind === 'SPONSORED') {
    return (
      <View style={styles.block}>
        <SponsoredBlock
          title={user?.company_name}
          avatar={user?.logo}
          items={items}
          headerHandler={openAuthor}
          onPress={product => to(wayToShop(product))?.()}
        />
      </View>
    )
  }
  if (!first || !(first.avatar || first.image || first.video)) return null

  const openItem = to(wayToItem(first, block))
  const openVideo = () => {
    if (first.type === 'ITEM') return openItem
    if (kind !== 'GUIDE' && kind !== 'SOCIAL_POST') return to(wayToShop(first))
    const record = {...first, user, ...(kind === 'GUIDE' && {blockTitle: meta_data?.title})}
    return setFullWidthVideo && (() => setFullWidthVideo(record))
  }
  const {video} = first
  return (
    <View style={styles.block} role="article">
      <Header
        avatar={user?.avatar}
        title={meta_data?.title}
        username={user?.username}
        type={first.type}
        onPress={openAuthor}
      />
      {video ? (
        <VideoBlock
          item={{...first, video}}
          isVideoPaused={isVideoPaused}
          muted={muted}
          onMutedPress={mutedChangeHandler}
          cartHandler={cartHandler}
          onPress={openVideo()}
        />
      ) : (
        <ImageBlock items={items} cartHandler={cartHandler} onPress={openItem} />
      )}
    </View>
  )
}
