import {LinearGradient} from 'expo-linear-gradient'
import {StyleSheet} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {ActionRow} from '@/ui/overlay/ActionRow'
import {ActionsModal} from '@/ui/overlay/ActionsModal'
import {Text} from '@/ui/Text'
import {size} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {useCheckAuth} from '@/ui/useCheckAuth'
import type {Lookup} from '../useLookup'

type Props = {
  hasProduct: boolean
  lookup: Lookup
  onAlert: () => void
  onShare?: () => void
  onHistory: () => void
  onClose: () => void
}

const styles = StyleSheet.create({
  alert: {minHeight: size.row, alignItems: 'center', justifyContent: 'center'},
})

/** What can be done with the page of a shop, and with its brand. */
export function BrowserMenu({hasProduct, lookup, onAlert, onShare, onHistory, onClose}: Props) {
  const translate = useTranslate()
  const checkAuthHandler = useCheckAuth()
  const brand = lookup.found?.brand
  return (
    <ActionsModal label="Menu" handleCancel={onClose}>
      <Touchable disabled={!hasProduct} onPress={onAlert}>
        <LinearGradient colors={['#A5E6A9', '#B7E0F8']} start={{x: 0, y: 0}} end={{x: 1, y: 0}} style={styles.alert}>
          <Text type="name" tone="ink">
            {translate('Add To Price Alert')}
          </Text>
        </LinearGradient>
      </Touchable>
      <ActionRow title="Share with Friends" disabled={!onShare} onPress={() => onShare?.()} />
      <ActionRow title="Browsing History" onPress={onHistory} />
      <ActionRow
        title={brand?.favorite ? 'Unfollow This Brand' : 'Follow This Brand'}
        disabled={!brand}
        onPress={() => {
          onClose()
          if (checkAuthHandler()) void lookup.follow()
        }}
      />
    </ActionsModal>
  )
}
