import type {ReactNode} from 'react'
import {View} from 'react-native'

import type {CheckedCollection} from '@/api/records/wishlists'
import {useAppSelector} from '@/store'
import {Row} from '@/ui/forms/Row'
import {Avatar} from '@/ui/images/Avatar'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {avatarSize, size, space, themed} from '@/ui/theme/themed'

type Props = {
  collection: Pick<CheckedCollection, 'collection_name' | 'cover_img' | 'user'>
  role: 'checkbox' | 'radio'
  isOn: boolean
  /** Marks those of others. */
  showOwner?: boolean
  onPress: () => void
  /** The mark at the end, which shows whether it is on. */
  children: ReactNode
}

const useStyles = themed(theme => ({
  cover: {
    width: avatarSize.row,
    height: avatarSize.row,
    borderRadius: avatarSize.row / 2,
    backgroundColor: colors.picture,
  },
  owner: {position: 'absolute', right: -2, bottom: -2, borderWidth: 1, borderColor: theme.themeMainBackgroundColor},
  shared: {
    minHeight: size.badge,
    justifyContent: 'center',
    paddingHorizontal: space.m,
    borderRadius: size.badge / 2,
    backgroundColor: colors.orange,
  },
  sharedText: {textTransform: 'uppercase'},
}))

/** A wishlist among those that a product can go into. */
export function WishlistRow({collection, role, isOn, showOwner = true, onPress, children}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const {collection_name, cover_img, user} = collection
  const username = useAppSelector(({auth}) => auth.user?.username)
  const isShared = showOwner && !!user && user.username !== username
  return (
    <Row
      role={role}
      aria-checked={isOn}
      name={collection_name}
      icon={
        <View>
          <Image style={styles.cover} source={cover_img || imageConstants.noPicture} contentFit="cover" alt="" />
          {isShared && <Avatar url={user.avatar} place="picture" style={styles.owner} />}
        </View>
      }
      onPress={onPress}
    >
      {isShared && (
        <View style={styles.shared}>
          <Text type="tag" tone="ink" style={styles.sharedText}>
            {translate('Shared')}
          </Text>
        </View>
      )}
      {children}
    </Row>
  )
}
