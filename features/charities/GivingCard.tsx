import {StyleSheet, View} from 'react-native'

import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {Card} from '@/ui/Card'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, size} from '@/ui/theme/themed'

/** How high a card is with a text of one line, for what stands in its place while it loads. */
export const cardHeight = 88

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: cardHeight,
  },
  picture: {width: 54, height: 54, borderRadius: radius.picture, backgroundColor: colors.white},
  texts: {flex: 1, gap: 2},
})

type Props = {
  picture?: string | null
  name?: string
  description?: string
  onPress: () => void
}

/** A way of giving, or somebody who receives. */
export function GivingCard({picture, name, description, onPress}: Props) {
  return (
    <Card style={styles.card} onPress={onPress}>
      <Image source={picture || imageConstants.noPicture} style={styles.picture} contentFit="contain" alt="" />
      <View style={styles.texts}>
        <Text type="name" numberOfLines={2}>
          {name}
        </Text>
        {!!description && (
          <Text type="note" tone="secondary" numberOfLines={2}>
            {description}
          </Text>
        )}
      </View>
      <ChevronRightIcon size={size.chevron} />
    </Card>
  )
}
