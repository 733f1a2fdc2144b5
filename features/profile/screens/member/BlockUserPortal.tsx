import type {ComponentType} from 'react'
import {StyleSheet, View} from 'react-native'

import {useServer} from '@/api/useServer'
import {VeskButton} from '@/ui/forms/VeskButton'
import {MiniHeader} from '@/ui/frame/MiniHeader'
import {SafeAreaView} from '@/ui/frame/SafeAreaView'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {BellOffIcon} from '@/ui/icons/BellOffIcon'
import type {IconProps} from '@/ui/icons/Icon'
import {SettingsIcon} from '@/ui/icons/SettingsIcon'
import {BlockIcon} from '@/ui/icons/BlockIcon'
import {Avatar} from '@/ui/images/Avatar'
import {ScrollPage} from '@/ui/lists/ScrollPage'
import {useIsStillHere} from '@/ui/navigate'
import {Overlay} from '@/ui/overlay/Overlay'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {useBlock} from '@/features/people/useBlock'

type Props = {
  username: string
  profileAvatar?: string | null
  handleClose: () => void
}

const consequences: [ComponentType<IconProps>, string][] = [
  [BlockIcon, "They won't be able to message you or find your profile or content on VESK."],
  [BellOffIcon, "They won't be notified that you blocked them."],
  [SettingsIcon, 'You can unblock theme at any time in Settings.'],
]

const styles = StyleSheet.create({
  page: {gap: space.xl, padding: space.page, paddingBottom: space.xl},
  centred: {alignSelf: 'center', textAlign: 'center'},
  line: {flexDirection: 'row', alignItems: 'center', gap: space.l},
  words: {flex: 1},
})

/** Asks before a member is blocked, and says what that means. */
export function BlockUserPortal({username, profileAvatar, handleClose}: Props) {
  const translate = useTranslate()
  const {themeMainBackgroundColor: backgroundColor, themeMainFontColor} = useTheme()
  const {changeBlock} = useBlock()
  // A second press must not close the question before the answer to the first.
  const {once, isBusy} = useServer()
  const isStillHere = useIsStillHere()
  const block = async () => {
    await changeBlock(username, true)
    if (isStillHere()) handleClose()
  }
  return (
    <Overlay isModal onDismiss={handleClose}>
      <SafeAreaView style={{backgroundColor}}>
        <MiniHeader title="Block" onClick={handleClose} />
        <ScrollPage contentContainerStyle={styles.page}>
          <View style={{gap: space.xl}}>
            <Avatar url={profileAvatar} place={110} style={{alignSelf: 'center'}} />
            <Text type="title" tone="main" style={styles.centred}>
              {`${translate('Block ')}@${username}?`}
            </Text>
            {consequences.map(([Icon, words]) => (
              <View key={words} style={styles.line}>
                <Icon size={30} color={themeMainFontColor} />
                <Text type="body" style={styles.words}>
                  {translate(words)}
                </Text>
              </View>
            ))}
            <VeskButton title="Block" fill isLoading={isBusy} onPress={() => once(block)} />
          </View>
        </ScrollPage>
      </SafeAreaView>
    </Overlay>
  )
}
