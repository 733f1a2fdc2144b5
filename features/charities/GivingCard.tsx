import {StyleSheet, View} from 'react-native'

import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {Image} from '@/ui/images/Image'
import {Logo} from '@/ui/images/Logo'
import {Card} from '@/ui/Card'
import {Text} from '@/ui/Text'
import {size} from '@/ui/theme/themed'

/** How high a card is with a text of one line, for what stands in its place while it loads. */
export const cardHeight = 88

const side = 54
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: cardHeight,
  },
  drawing: {width: side, height: side},
  texts: {flex: 1, gap: 2},
})

type Props = {
  /** What is drawn for the way, on whatever ground. */
  drawing?: string | null
  logo?: string | null
  name?: string
  description?: string
  onPress: () => void
}

/** A way of giving, or somebody who receives. */
export function GivingCard({drawing, logo, name, description, onPress}: Props) {
  return (
    <Card style={styles.card} onPress={onPress}>
      {drawing ? (
        <Image source={drawing} style={styles.drawing} contentFit="contain" alt="" />
      ) : (
        <Logo url={logo} side={side} />
      )}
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
