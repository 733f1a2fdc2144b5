import {StyleSheet, View} from 'react-native'

import type {PublicProfile} from '@/api/records/people'
import {useAppSelector} from '@/store'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {EditIcon} from '@/ui/icons/EditIcon'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {namesOf} from './namesOf'

type Props = {profile: PublicProfile; isMeView?: boolean; isOwn: boolean; onPress: () => void}

const styles = StyleSheet.create({
  box: {flex: 1},
  line: {flexDirection: 'row', alignItems: 'baseline', gap: space.m},
  edit: {alignSelf: 'flex-start'},
  names: {flexShrink: 1, minWidth: size.touch, minHeight: size.touch, justifyContent: 'center'},
})

/** What an account is called, and what others say of it. */
export function Names({profile, isMeView, isOwn, onPress}: Props) {
  const translate = useTranslate()
  const navigate = useNavigate()
  const isUnnamed = useAppSelector(({profileInfo}) => !profileInfo.profile?.name)
  const {display, handle, isHandleBig} = namesOf(profile, isOwn)
  const {username, reviews} = profile
  return (
    <View style={styles.box}>
      {isMeView && isUnnamed && (
        <Button
          kind="quiet"
          title="Edit"
          icon={<EditIcon size={16} color={colors.accent} />}
          style={styles.edit}
          onPress={() => navigate('EditProfileInfoScreen')}
        />
      )}
      <View style={styles.line}>
        <Touchable style={styles.names} onPress={onPress}>
          {!!display && (
            <Text type="heading" numberOfLines={1}>
              {display}
            </Text>
          )}
          <Text type={isHandleBig ? 'heading' : 'note'} tone={isHandleBig ? 'main' : 'secondary'} numberOfLines={1}>
            {handle}
          </Text>
        </Touchable>
        {!!reviews && (
          <Touchable
            hitSlop={14}
            aria-label={`${translate('Reviews')}, ${reviews}`}
            onPress={() => navigate('ReviewsListScreen', {username})}
          >
            <Text type="note" tone="secondary">{`(${reviews})`}</Text>
          </Touchable>
        )}
      </View>
    </View>
  )
}
