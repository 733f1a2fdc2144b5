import {View} from 'react-native'

import type {GuideCard} from '@/api/records/guide'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {FitWidthImage} from '@/ui/images/FitWidthImage'
import {imageConstants} from '@/ui/images/imageConstants'
import {Image} from '@/ui/images/Image'
import {Carousel} from '@/ui/lists/Carousel'
import {useOpenLink} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {Touchable} from '@/ui/Touchable'
import type {GuideBlockProps} from '../guide'

const useStyles = themed(theme => ({
  panel: {paddingVertical: space.l, backgroundColor: theme.homeGrayBackground},
  card: {borderRadius: 25, overflow: 'hidden', backgroundColor: theme.homeConnectBackground},
  wardrobe: {flexDirection: 'row', alignItems: 'center', gap: space.m, paddingRight: space.m},
  picture: {width: 92, height: 92},
  texts: {flex: 1, gap: 2},
  title: {textTransform: 'uppercase'},
  counts: {flexDirection: 'row', flexWrap: 'wrap'},
  count: {width: '50%'},
  social: {gap: space.m, padding: space.l},
  networks: {flexDirection: 'row', gap: space.l},
}))

/** A card about the own wardrobe, and one that connects it with other networks. */
export function WardrobeAndConnect({block}: GuideBlockProps<GuideCard>) {
  const styles = useStyles()
  const width = useAppSize().width - 80
  return (
    <View style={styles.panel}>
      <Carousel
        data={block.items ?? []}
        width={width + space.gap}
        peek={80 - space.gap - space.page}
        dots="below"
        style={{marginLeft: space.page}}
        renderItem={card => (
          <View style={{width}}>
            {card.type === 'wardrobe' && <WardrobeCard card={card} />}
            {card.type === 'social' && <NetworksCard card={card} width={width} />}
          </View>
        )}
      />
    </View>
  )
}

function WardrobeCard({card}: {card: GuideCard}) {
  const styles = useStyles()
  const {themeMainFontColor} = useTheme()
  const translate = useTranslate()
  const openLink = useOpenLink()
  const {title, img, link} = card
  const items = card.items_count ?? 0
  const counts = [
    [card.items_sold, 'sold'],
    [card.items_donated, 'donated'],
    [card.items_swapped, 'swapped'],
    [card.items_upcycled, 'upcycled'],
  ] as const
  return (
    <Touchable style={[styles.card, styles.wardrobe]} onPress={() => link?.screen && openLink(link.screen)}>
      <Image source={img} style={styles.picture} contentFit="cover" priority="high" alt="" />
      <View style={styles.texts}>
        <Text type="name" style={styles.title}>
          {title}
        </Text>
        <Text type="tag">{`${items} ${translate(items === 1 ? 'Item' : 'Items')}`}</Text>
        <View style={styles.counts}>
          {counts.map(([count, what]) => (
            <Text key={what} type="tag" style={styles.count}>
              {`${count ?? 0} ${translate(what)}`}
            </Text>
          ))}
        </View>
      </View>
      <ChevronRightIcon color={themeMainFontColor} />
    </Touchable>
  )
}

const networks = ['Instagram', 'TikTok']

function NetworksCard({card: {title, description, items}, width}: {card: GuideCard; width: number}) {
  const styles = useStyles()
  const openLink = useOpenLink()
  return (
    <View style={[styles.card, styles.social]}>
      <Text type="name" style={styles.title}>
        {title}
      </Text>
      {!!description && <Text type="tag">{description}</Text>}
      <View style={styles.networks}>
        {items?.slice(0, 2).map(({img, link}, at) => (
          <Touchable key={networks[at]} aria-label={networks[at]} onPress={() => link?.screen && openLink(link.screen)}>
            <View style={{width: (width - 3 * space.l) / 2}}>
              <FitWidthImage source={img ?? imageConstants.noPicture} ratio={1} />
            </View>
          </Touchable>
        ))}
      </View>
    </View>
  )
}
