import {ScrollView, StyleSheet, View} from 'react-native'

import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {capitalised} from '@/lib/capitalised'
import {VeskButton} from '@/ui/forms/VeskButton'
import {Screen} from '@/ui/frame/Screen'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {Loaded} from '@/ui/lists/Loaded'
import {useNavigate} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  feature: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: space.l,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderBottomColor,
  },
  features: {borderBottomWidth: 1, borderBottomColor: theme.borderBottomColor},
}))
const styles = StyleSheet.create({
  page: {gap: space.xl, padding: space.page},
  item: {gap: space.xl},
  head: {alignItems: 'center', gap: space.m},
  picture: {width: '50%', aspectRatio: 1, borderRadius: radius.card, backgroundColor: colors.picture},
  name: {textAlign: 'center'},
  about: {gap: space.s},
  value: {flexShrink: 1, textAlign: 'right'},
})

/** The item that is sold for a charity, before it goes on to its form. */
export function DonateDiscoverPublishOffer({route}: ScreenProps<'DonateDiscoverPublishOfferScreen'>) {
  const {productId, selectedDonationType, charityId, stepNumber} = route.params
  const {feature, features} = useStyles()
  const translate = useTranslate()
  const navigate = useNavigate()
  const item = useRecord(api.singleProduct(productId))
  return (
    <Screen
      menu
      title={
        selectedDonationType === 'Resell for charity' ? `Step ${Number(stepNumber) || 3}: Publish offer` : undefined
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Loaded record={item} missing="This item is no longer there">
          {({img, name, description, category, brand, features: has}) => (
            <View style={styles.item}>
              <View style={styles.head}>
                <Image source={img || imageConstants.noPicture} style={styles.picture} contentFit="cover" alt="" />
                <Text type="heading" style={styles.name}>
                  {name}
                </Text>
              </View>
              {!!description && (
                <View style={styles.about}>
                  <Text type="name">{translate('Item Description')}</Text>
                  <Text type="body">{description}</Text>
                </View>
              )}
              <View style={features}>
                {[
                  ['Category', category?.name],
                  ['Condition', has?.state?.value],
                  ['Brand', brand?.name],
                  ['Color', has?.color?.value],
                ].map(([title, value]) => (
                  <View key={title} style={feature}>
                    <Text type="body" tone="secondary">
                      {title}
                    </Text>
                    <Text type="row" style={styles.value}>
                      {value ? capitalised(value) : '-'}
                    </Text>
                  </View>
                ))}
              </View>
            </View>
          )}
        </Loaded>
        <VeskButton
          fill
          title="Resell for Charity"
          onPress={() =>
            navigate('EditProductScreen', {
              productId,
              productActionListSelectedAction: 'resell for charity',
              charityId,
              showOnlyPackageInfo: true,
            })
          }
        />
      </ScrollView>
    </Screen>
  )
}
