import {StyleSheet, View} from 'react-native'

import {MenuRow} from '@/ui/forms/MenuRow'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {HangerIcon} from '@/ui/icons/HangerIcon'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space, themed} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  all: {gap: space.xl, paddingVertical: space.l},
  section: {gap: space.s},
})
const useStyles = themed(theme => ({
  card: {
    marginTop: space.m,
    paddingHorizontal: space.l,
    borderWidth: 1,
    borderColor: theme.borderBottomColor,
    borderRadius: radius.card,
    overflow: 'hidden',
  },
}))

/** Stands above the own items where one is to be chosen, and offers to list a new one instead. */
export function NewListingHeader({isSwap}: {isSwap?: boolean}) {
  const {card} = useStyles()
  const translate = useTranslate()
  const navigate = useNavigate()
  return (
    <View style={styles.all}>
      <View style={styles.section}>
        <Text type="heading">{translate('New Item')}</Text>
        <Text type="body" tone="secondary">
          {translate('Create a new listing and start selling today!')}
        </Text>
        <View style={card}>
          <MenuRow
            title="New Listing"
            icon={<HangerIcon color={colors.accent} />}
            onPress={() => navigate('PreAddNewProductScreen')}
          />
        </View>
      </View>
      <View style={styles.section}>
        <Text type="heading">{translate('My Wardrobe')}</Text>
        <Text type="body" tone="secondary">
          {translate(
            isSwap
              ? 'Item already in your wardrobe? Speed up the process by selecting an item to swap from your wardrobe.'
              : 'Item already in your wardrobe? Speed up the resell process by selecting an item to resell from your wardrobe.',
          )}
        </Text>
      </View>
    </View>
  )
}
