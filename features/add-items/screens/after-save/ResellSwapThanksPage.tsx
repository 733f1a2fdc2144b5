import {useEffect} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useAppDispatch} from '@/store'
import {setLoader} from '@/store/loader'
import {VeskButton} from '@/ui/forms/VeskButton'
import {Screen} from '@/ui/frame/Screen'
import {DetailsHeader} from '@/ui/header/DetailsHeader'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {imageConstants} from '@/ui/images/imageConstants'
import {useNavigate} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {Text} from '@/ui/Text'
import {Image} from '@/ui/images/Image'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  page: {gap: space.xl, padding: space.page},
  centred: {textAlign: 'center'},
  picture: {width: 100, height: 100, alignSelf: 'center', borderRadius: radius.field, backgroundColor: colors.white},
})

/** Says that an item is now offered to others. */
export function ResellSwapThanksPage({route}: ScreenProps<'ResellSwapThanksPageScreen'>) {
  const {type, productImg} = route.params
  const translate = useTranslate()
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  useEffect(() => void dispatch(setLoader(false)), [dispatch])
  const listed = `${translate('your item ')}${translate('has now successfully been listed for')} ${type}`
  const next = translate('on VESK! We will notify you when the status of your item changes.')
  return (
    <Screen header={<DetailsHeader hideBackButton hideBottomSection />}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text type="display" style={styles.centred}>
          {translate('Your item has been listed!')}
        </Text>
        <Image
          style={styles.picture}
          source={productImg || imageConstants.noPicture}
          priority="high"
          contentFit="cover"
          alt=""
        />
        <Text type="body">{`${translate('Congratulations,')}\n\n${listed} ${next}`}</Text>
        <Text type="heading" style={styles.centred}>
          {translate('Ready to list your next item?')}
        </Text>
        <VeskButton title="Go to Wardrobe" fill size="XLarge" onPress={() => navigate('ProfileScreen')} />
      </ScrollView>
    </Screen>
  )
}
