import {View} from 'react-native'

import type {WishlistCollection} from '@/api/records/wishlists'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {PlusIcon} from '@/ui/icons/PlusIcon'
import {Image} from '@/ui/images/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  collection: WishlistCollection
  /** Whoever is signed in owns it: empty places lead to things to fill it with. */
  isAuthor?: boolean
  onOpen: () => void
  onBrowse: () => void
}

const height = 150
const gap = 5
const half = (height - gap) / 2

const useStyles = themed(theme => ({
  folder: {height, flexDirection: 'row', gap, borderRadius: radius.card, overflow: 'hidden'},
  pages: {flex: 1, gap},
  picture: {flex: 1, backgroundColor: colors.picture},
  blank: {flex: 1, backgroundColor: theme.themeGrayBackgroundColor},
  empty: {
    height,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    padding: space.l,
    borderRadius: radius.card,
    backgroundColor: theme.themeGrayBackgroundColor,
  },
  emptyText: {textAlign: 'center', textTransform: 'uppercase'},
  add: {position: 'absolute', right: 0, width: '50%', height: half, alignItems: 'center', justifyContent: 'center'},
  texts: {paddingVertical: space.m},
}))

const longest = 15
/** The names of wishlists are cut at the same letter on each tile. */
const shortName = (name: string) => `${name.slice(0, longest)} ${name.length > longest ? '...' : ''}`
const itemsText = (count: number) => `${count} ${count === 1 ? 'Item' : 'Items'}`

/** A wishlist as a folder: up to three of its pictures like pages, below them its name. */
export function WishlistFolder({collection, isAuthor, onOpen, onBrowse}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const {collection_name, items = [], items_count} = collection
  const [first, ...others] = items.slice(0, 3).map(({target}) => target.image)
  const label = `${collection_name}, ${itemsText(items_count)}`
  const texts = (
    <View style={styles.texts}>
      <Text type="name" numberOfLines={1}>
        {shortName(collection_name)}
      </Text>
      <Text type="note" tone="secondary">
        {itemsText(items_count)}
      </Text>
    </View>
  )

  if (!items.length)
    return (
      <View>
        <Touchable style={styles.empty} onPress={onBrowse}>
          {isAuthor && <PlusIcon size={28} color={colors.accent} />}
          <Text type="note" tone="success" style={styles.emptyText}>
            {translate(isAuthor ? 'Add items to wishlist' : 'Empty')}
          </Text>
        </Touchable>
        <Touchable aria-label={label} onPress={onOpen}>
          {texts}
        </Touchable>
      </View>
    )

  const isWhole = !isAuthor && items.length === 1
  return (
    <View>
      <Touchable aria-label={label} onPress={onOpen}>
        <View style={styles.folder}>
          <Image style={styles.picture} source={first} contentFit="cover" priority="high" alt="" />
          {!isWhole && (
            <View style={styles.pages}>
              {[0, 1].map(at =>
                others[at] ? (
                  <Image
                    key={at}
                    style={styles.picture}
                    source={others[at]}
                    contentFit="cover"
                    priority="high"
                    alt=""
                  />
                ) : (
                  <View key={at} style={styles.blank} />
                ),
              )}
            </View>
          )}
        </View>
        {texts}
      </Touchable>
      {isAuthor &&
        [0, 1].map(
          at =>
            !others[at] && (
              <Touchable
                key={at}
                style={[styles.add, {top: at * (half + gap)}]}
                aria-label={translate('Add items to wishlist')}
                onPress={onBrowse}
              >
                <PlusIcon size={24} color={colors.accent} />
              </Touchable>
            ),
        )}
    </View>
  )
}
