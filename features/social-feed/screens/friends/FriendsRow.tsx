import {StyleSheet, View} from 'react-native'

import type {UserRow} from '@/api/records/people'
import {inPages} from '@/lib/inPages'
import {useAppSize} from '@/ui/frame/useAppSize'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Avatar} from '@/ui/images/Avatar'
import {imageConstants} from '@/ui/images/imageConstants'
import {Carousel} from '@/ui/lists/Carousel'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

type Props = {friends: readonly UserRow[]; onChoose: (username: string) => void}

const perPage = 5
const styles = StyleSheet.create({
  box: {gap: space.m},
  caption: {marginHorizontal: space.page},
  page: {flexDirection: 'row', gap: 12.5, paddingHorizontal: space.page},
})

/** Friends in pages of five. A tap shows what one of them has posted. */
export function FriendsRow({friends, onChoose}: Props) {
  const translate = useTranslate()
  const width = (useAppSize().width - 2 * space.page) / perPage - 10
  return (
    <View style={styles.box}>
      <View style={styles.caption}>
        <Text type="name">{translate('Shortcut To Friends Wardrobes')}</Text>
      </View>
      <Carousel
        data={inPages(friends, perPage)}
        dots="below"
        renderItem={page => (
          <View style={styles.page}>
            {page.map(({username, avatar}) => (
              <Touchable key={username} aria-label={`@${username}`} onPress={() => onChoose(username)}>
                <Avatar url={avatar || imageConstants.noPicture} place={width} />
              </Touchable>
            ))}
          </View>
        )}
      />
    </View>
  )
}
