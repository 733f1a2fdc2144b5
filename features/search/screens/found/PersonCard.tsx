import type {ReactNode} from 'react'
import {View} from 'react-native'

import type {DiscoverUser} from '@/api/records/people'
import {useAppSize} from '@/ui/frame/useAppSize'
import {CheckIcon} from '@/ui/icons/CheckIcon'
import {Avatar} from '@/ui/images/Avatar'
import {Strip} from '@/ui/lists/Strip'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, share, size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {FoundTile} from '../products/FoundTile'

type Props = {
  user: DiscoverUser
  /** Of another network. */
  isInfluencer?: boolean
  onPress: () => void
  /** The button that follows them. */
  children?: ReactNode
}

const useStyles = themed(theme => ({
  card: {
    gap: space.m,
    paddingVertical: space.m,
    borderRadius: radius.card,
    backgroundColor: theme.themeGrayBackgroundColor,
  },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.m,
    paddingHorizontal: space.page,
  },
  person: {...share, minHeight: size.touch, flexDirection: 'row', alignItems: 'center', gap: space.m},
  name: {flexShrink: 1},
  tick: {padding: 2, borderRadius: radius.pill, backgroundColor: colors.accent},
}))

/** Somebody whom a search has found, with the first of their things. */
export function PersonCard({user, isInfluencer, onPress, children}: Props) {
  const styles = useStyles()
  const {width} = useAppSize()
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Touchable style={styles.person} onPress={onPress}>
          <Avatar url={user.avatar} place="post" />
          <Text type="row" numberOfLines={1} style={styles.name}>
            {`@${user.username}`}
          </Text>
          {isInfluencer && (
            <View style={styles.tick}>
              <CheckIcon size={10} color={colors.white} />
            </View>
          )}
        </Touchable>
        {children}
      </View>
      {!!user.items?.length && (
        <Strip
          items={user.items}
          renderItem={item => <FoundTile item={item} width={(width - 95) / 3} whiteOn={colors.accent} />}
        />
      )}
    </View>
  )
}
