import {View} from 'react-native'

import type {ContentBlock} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
import type {Id} from '@/api/route'
import {Avatar} from '@/ui/images/Avatar'
import {useAppSize} from '@/ui/frame/useAppSize'
import {Text} from '@/ui/Text'
import {size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {useNavigate} from '@/ui/navigate'
import {BrandListSelect} from './card/BrandListSelect'
import {CustomPhoto} from './card/CustomPhoto'
import {ExplanationPost} from './card/ExplanationPost'
import {permissionsOf} from './card/permissions'
import {photoItem, picturesOf, postOf} from './gallery/photoItem'
import {RecomendationsPostGallery} from './gallery/RecomendationsPostGallery'
import {useCardSheets} from './card/useCardSheets'
import {useBlockHost} from './useBlockHost'

export type RecommendationPostProps = {
  item: ContentBlock<ListedItem>
  /** The place, for the log. */
  sessionActionView: string
  /** Its things go to members, not to other apps. */
  canSend?: boolean
  isWallView?: boolean
  /** Stands in a listing of two columns. */
  isMarketplace?: boolean
  /** The room that its surroundings take from the width of the screen. */
  customPadding?: number
  scrollToCommentId?: Id
}

const useStyles = themed(theme => ({
  card: {gap: space.m, paddingVertical: space.l, borderBottomWidth: 1, borderBottomColor: theme.borderBottomColor},
  framed: {paddingVertical: 0, borderBottomWidth: 0},
  owner: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: size.touch},
  name: {flex: 1},
}))

/** A block of the server as a post: whose it is, its pictures, and what can be done with each. */
export function RecommendationPost({
  item: block,
  sessionActionView,
  customPadding = 0,
  ...props
}: RecommendationPostProps) {
  const {isMarketplace, isWallView} = props
  const styles = useStyles()
  const navigate = useNavigate()
  const appWidth = useAppSize().width
  const own = useBlockHost(block, sessionActionView)
  const {openThreeDots, sendToMember, sheets} = useCardSheets()
  const host = {...own.host, openThreeDots, sendToMember: props.canSend ? sendToMember : undefined}
  const {meta_data, user, brands} = block
  const pictures = picturesOf(block)
  const [first] = pictures
  const post = postOf(block)
  const width = isMarketplace
    ? (appWidth - 2 * space.page - space.gap) / 2
    : appWidth - (customPadding || 2 * space.page)
  const margin = {paddingHorizontal: isMarketplace || customPadding ? 0 : space.page}
  const card = {
    ...permissionsOf(block),
    host,
    sessionActionView,
    isWallView,
    scrollToCommentId: props.scrollToCommentId,
  }

  const openUser = user?.id
    ? () => {
        own.markUserAsClicked()
        navigate('UserProfileScreen', {username: user.username ?? ''})
      }
    : undefined

  return (
    <View
      style={[styles.card, (isMarketplace || isWallView) && styles.framed]}
      role="article"
      aria-label={meta_data?.title}
    >
      {!!user?.username && (
        <Touchable style={[styles.owner, margin]} onPress={openUser}>
          <Avatar url={user.avatar} place="post" />
          <Text type="name" style={styles.name} numberOfLines={1}>
            {user.username}
          </Text>
        </Touchable>
      )}
      {!!meta_data?.title && !post && (
        <Text type="heading" style={margin}>
          {meta_data.title}
        </Text>
      )}
      {meta_data?.block_type_name === 'SELECTED_BRANDS' ? (
        <View style={margin}>
          <BrandListSelect brands={brands} />
        </View>
      ) : pictures.length > 1 ? (
        <RecomendationsPostGallery {...card} block={block} items={pictures} customPadding={margin.paddingHorizontal} />
      ) : (
        first && (
          <View style={margin}>
            <CustomPhoto {...card} photo={photoItem(first, block)} width={width} />
          </View>
        )
      )}
      {!!post?.title && (
        <View style={margin}>
          <ExplanationPost
            explanationPostTitle={post.title}
            explanationPostDescription={post.description}
            explanationPostImgUrl={post.logo}
          />
        </View>
      )}
      {sheets}
    </View>
  )
}
