import {ScrollView, View} from 'react-native'

import type {PartnerPageBlock} from '@/api/records/shops'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {FitWidthImage} from '@/ui/images/FitWidthImage'
import {Image} from '@/ui/images/Image'
import {Text} from '@/ui/Text'
import {size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  /** A banner, what it is about with the way there, and how it works. Others aren't shown. */
  blocks: readonly PartnerPageBlock[]
  buttonColor: string
  /** Of the pictures beside the steps. */
  picture: {width: number; height: number}
  onOpen: (url: string) => void
}

const useStyles = themed(theme => ({
  page: {gap: space.xl, paddingBottom: space.xl},
  start: {alignItems: 'center', gap: space.l, paddingHorizontal: space.page},
  center: {textAlign: 'center'},
  button: {
    width: '60%',
    maxWidth: 250,
    minHeight: size.button,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  card: {
    marginHorizontal: space.page,
    padding: space.page,
    gap: space.l,
    borderRadius: 30,
    backgroundColor: theme.themeGrayBackgroundColor,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: space.l},
  texts: {flex: 1, gap: space.s},
}))

/** A partner's page: what they do, the way to them, and how it works. */
export function BlockPage({blocks: [banner, start, steps], buttonColor, picture, onOpen}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const {title, link} = start?.items?.[0] ?? {}
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      {!!banner?.img && <FitWidthImage source={banner.img} ratio={2} />}
      {start && (
        <View style={styles.start}>
          <Text type="body" tone="secondary" style={styles.center}>
            {translate(start.meta_data?.description)}
          </Text>
          {!!link?.path && (
            <Touchable style={[styles.button, {backgroundColor: buttonColor}]} onPress={() => onOpen(link.path!)}>
              <Text type="name" tone="ink">
                {translate(title)}
              </Text>
            </Touchable>
          )}
        </View>
      )}
      {steps && (
        <View style={styles.card}>
          <Text type="heading" style={styles.center}>
            {translate(steps.meta_data?.title)}
          </Text>
          {steps.items?.map((step, at) => (
            <View key={step.id ?? at} style={styles.row}>
              <Image source={step.img} style={picture} contentFit="contain" alt="" />
              <View style={styles.texts}>
                <Text type="name">{step.title}</Text>
                <Text type="note">{step.description}</Text>
              </View>
            </View>
          ))}
        </View>
      )}
    </ScrollView>
  )
}
