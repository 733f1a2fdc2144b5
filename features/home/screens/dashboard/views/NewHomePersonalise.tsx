import {View} from 'react-native'

import type {ContentBlock} from '@/api/records/blocks'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useAppSize} from '@/ui/frame/useAppSize'
import {FitWidthImage} from '@/ui/images/FitWidthImage'
import {Text} from '@/ui/Text'
import {radius, shadow, space, themed} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {useHomeLink} from '../parts/useHomeLink'
import {extrasOf} from '../shownBlocks'

const useStyles = themed(theme => ({
  block: {marginBottom: space.xl},
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: space.m,
    width: '80%',
    marginTop: -60,
    padding: space.l,
    borderRadius: radius.card,
    backgroundColor: theme.homeGrayBackground,
    boxShadow: shadow.card,
  },
  title: {textTransform: 'uppercase', textAlign: 'center'},
  centred: {textAlign: 'center'},
}))

/** Invites the member to tell more about what they like. */
export function NewHomePersonalise({block}: {block: ContentBlock}) {
  const styles = useStyles()
  const openHome = useHomeLink()
  const {isDark} = useTheme()
  const {width} = useAppSize()
  const {title, description, link} = block.meta_data ?? {}
  const {backgroundImage, btnText} = extrasOf(block)
  const picture = isDark ? backgroundImage?.dark : backgroundImage?.normal
  return (
    <View style={styles.block}>
      <FitWidthImage source={picture ?? ''} ratio={700 / 320} />
      <View style={styles.card}>
        <Text type="heading" style={styles.title}>
          {title}
        </Text>
        <Text type="note" style={styles.centred}>
          {description}
        </Text>
        <VeskButton
          name={btnText ?? ''}
          customStyles={{width: width / 2}}
          onPress={() => openHome({link}, link?.params ?? {isPersonalisation: true})}
        />
      </View>
    </View>
  )
}
