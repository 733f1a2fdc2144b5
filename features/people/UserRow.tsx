import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import type {UserRow as User} from '@/api/records/people'
import {Radio} from '@/ui/forms/Radio'
import {Avatar} from '@/ui/images/Avatar'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {share, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {
  user: Pick<User, 'username' | 'avatar'>
  /** Opens the profile unless given. */
  onPress?: () => void
  /** Makes it a row from which one is chosen. */
  isChosen?: boolean
  /** A count, or buttons of their own, at the right end. */
  children?: ReactNode
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', columnGap: 12},
  member: {...share, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: space.m},
  name: {flex: 1},
})

/** A member in a list of people. */
export function UserRow({user: {username, avatar}, onPress, isChosen, children}: Props) {
  const navigate = useNavigate()
  return (
    <View style={styles.row}>
      <Touchable
        style={styles.member}
        role={isChosen === undefined ? 'button' : 'radio'}
        aria-checked={isChosen}
        onPress={onPress ?? (() => navigate('UserProfileScreen', {username}))}
      >
        <Avatar url={avatar} place="row" />
        <Text type="row" style={styles.name} numberOfLines={1}>
          {`@${username}`}
        </Text>
        {isChosen !== undefined && <Radio isChosen={isChosen} />}
      </Touchable>
      {children}
    </View>
  )
}
