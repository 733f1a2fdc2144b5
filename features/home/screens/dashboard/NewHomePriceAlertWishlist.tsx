import {View, type DimensionValue} from 'react-native'

import type {LinkTarget} from '@/api/records/blocks'
import {blockEvent} from '@/features/blocks/blockEvent'
import {SectionHeader} from '@/features/blocks/SectionHeader'
import {useLog} from '@/lib/useLog'
import {useAppSize} from '@/ui/frame/useAppSize'
import {Html} from '@/ui/Html'
import {useOpenLink} from '@/ui/navigate'
import {colors} from '@/ui/theme/colors'
import {radius, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  headerTitle?: string
  headerDescription?: string
  headerIcon?: string
  link?: LinkTarget | null
  blockTypeName?: string
  tableLeftHtml?: string
  tableRightHtml?: string
  titleHtml?: string
  /** How much of the bar is filled. */
  progressBarPercentage?: number
  progressBarColor?: string
  savedHtml?: string
  estimatedHtml?: string
}

const useStyles = themed(theme => ({
  card: {
    marginHorizontal: space.page,
    borderRadius: radius.sheet,
    borderWidth: 1,
    borderColor: theme.borderBottomColor,
    backgroundColor: theme.homeGrayBackground,
    overflow: 'hidden',
  },
  body: {gap: space.m, paddingBottom: space.l},
  table: {flexDirection: 'row', borderTopWidth: 1, borderBottomWidth: 1, borderColor: theme.borderBottomColor},
  cell: {flex: 1, alignItems: 'center', paddingVertical: space.m},
  second: {borderLeftWidth: 1, borderLeftColor: theme.borderBottomColor},
  centred: {alignItems: 'center'},
  track: {height: 7, marginHorizontal: space.page, borderRadius: 4, backgroundColor: theme.homeConnectBackground},
  filled: {height: 7, borderRadius: 4},
  ends: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: space.page},
}))

const words = {fontSize: 12, lineHeight: 16, textAlign: 'center'} as const

/** What the member's price alerts have saved so far, in words that the server writes. */
export function NewHomePriceAlertWishlist({link, blockTypeName, ...texts}: Props) {
  const {progressBarPercentage = 0, progressBarColor = colors.accent} = texts
  const styles = useStyles()
  const width = useAppSize().width / 2 - 20
  const openScreen = useOpenLink()
  const log = useLog()

  const open = ({screen, params = {}}: LinkTarget) => {
    const name = 'Price Alert Wishlist'
    log(blockEvent(blockTypeName), {
      place: 'Home',
      category: name,
      tap_element: name,
      tap_element_id: name,
      component: blockTypeName ?? null,
      value: params['feature_name'],
    })
    if (screen) openScreen(screen, params)
  }
  const html = (text?: string) => !!text && <Html html={`<div>${text}</div>`} style={words} width={width} />
  const filled: DimensionValue = `${Math.min(100, Math.max(0, progressBarPercentage))}%`
  return (
    <View style={styles.card}>
      <SectionHeader
        title={texts.headerTitle}
        description={texts.headerDescription}
        icon={texts.headerIcon}
        bgStoreColor="transparent"
        blockTypeName={blockTypeName}
        action={link?.screen ? {link} : undefined}
      />
      <Touchable style={styles.body} onPress={link?.screen ? () => open(link) : undefined}>
        <View style={styles.table}>
          <View style={styles.cell}>{html(texts.tableLeftHtml)}</View>
          <View style={[styles.cell, styles.second]}>{html(texts.tableRightHtml)}</View>
        </View>
        <View style={styles.centred}>{html(texts.titleHtml)}</View>
        <View style={styles.track}>
          <View style={[styles.filled, {width: filled, backgroundColor: progressBarColor}]} />
        </View>
        <View style={styles.ends}>
          {html(texts.savedHtml)}
          {html(texts.estimatedHtml)}
        </View>
      </Touchable>
    </View>
  )
}
