import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {InfoIcon} from '@/ui/icons/InfoIcon'
import {LinkIcon} from '@/ui/icons/LinkIcon'
import {ShareIcon} from '@/ui/icons/ShareIcon'
import {SwipeGrayBtn} from '@/ui/lists/SwipeGrayBtn'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {OptionTile} from '@/ui/overlay/OptionTile'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'

/** Each row shows when it has a handler. */
export type ItemOptionsSheetProps = {
  isOpen: boolean
  onClose: () => void
  /** Without it there is no brand to dislike. */
  brandName?: string
  onShare?: () => void
  onLink?: () => void
  onReport?: () => void
  /** The sheet stays open until the host knows that the server took it. */
  onDislikeBrand?: () => void
  onDislikeItem?: () => void
}

const styles = StyleSheet.create({
  page: {gap: space.l, paddingHorizontal: space.page, paddingTop: space.l, paddingBottom: space.xl},
  row: {flexDirection: 'row', gap: space.m},
  wide: {width: '100%'},
})

/** What can be done with somebody's item besides buying it, behind its three dots. */
export function ItemOptionsSheet({isOpen, onClose, brandName, ...on}: ItemOptionsSheetProps) {
  const translate = useTranslate()
  const {danger} = useTheme()
  const small = (title: string, icon: ReactNode, action?: () => void) =>
    action && (
      <OptionTile
        title={title}
        icon={icon}
        isDanger={title === 'Report'}
        onPress={() => {
          onClose()
          action()
        }}
      />
    )

  return (
    <BottomSheet label="More options" isOpen={isOpen} onClose={onClose} handle="outside">
      <View style={styles.page}>
        <View style={styles.row}>
          {small('Share', <ShareIcon />, on.onShare)}
          {small('Link', <LinkIcon />, on.onLink)}
          {small('Report', <InfoIcon color={danger} />, on.onReport)}
        </View>
        {!!brandName && on.onDislikeBrand && (
          <SwipeGrayBtn
            customStyles={styles.wide}
            handleClick={on.onDislikeBrand}
            text={
              <Text type="row">
                {`${translate("I don't like")} `}
                <Text type="name">{brandName}</Text>
              </Text>
            }
            hint="Stop seeing products from this brand"
          />
        )}
        {on.onDislikeItem && (
          <SwipeGrayBtn
            customStyles={styles.wide}
            handleClick={on.onDislikeItem}
            text={<Text type="row">{translate("I don't like this item")}</Text>}
            hint="Stop seeing similar products"
          />
        )}
      </View>
    </BottomSheet>
  )
}
