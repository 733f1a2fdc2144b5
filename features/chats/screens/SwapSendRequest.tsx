import {StyleSheet, View} from 'react-native'

import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {VeskButton} from '@/ui/forms/VeskButton'
import {Screen} from '@/ui/frame/Screen'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Avatar} from '@/ui/images/Avatar'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {Loaded} from '@/ui/lists/Loaded'
import {ScrollPage} from '@/ui/lists/ScrollPage'
import {useIsStillHere, useReplace} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, space} from '@/ui/theme/themed'
import {useSwapRequest} from './chat/swap/useSwapRequest'

const styles = StyleSheet.create({
  page: {alignItems: 'center', gap: space.l, padding: space.page},
  picture: {width: 120, height: 120, borderRadius: radius.picture, backgroundColor: colors.picture},
  owner: {flexDirection: 'row', alignItems: 'center', gap: space.m},
  note: {textAlign: 'center'},
})

/** Asks a member to swap for one of their items. */
export function SwapSendRequest({route}: ScreenProps<'SwapSendRequestScreen'>) {
  const {swapRequestProductId: id} = route.params
  const translate = useTranslate()
  const replace = useReplace()
  const isStillHere = useIsStillHere()
  const {ask, isBusy} = useSwapRequest()
  const item = useRecord(id ? api.singleProduct(id) : undefined)

  const request = async () => {
    const answer = await ask(id)
    if (answer.ok && answer.data.chat_id && isStillHere()) replace('SingleChatScreen', {id: answer.data.chat_id})
  }
  return (
    <Screen title="Request">
      <Loaded record={item} missing="This item does not exist">
        {({img, seller, owner}) => {
          const member = seller ?? owner
          return (
            <ScrollPage>
              <View style={styles.page}>
                <Text type="heading">{translate('Send A Swap Request')}</Text>
                <Image style={styles.picture} source={img || imageConstants.noPicture} alt="" />
                <Text type="body">{translate('to')}</Text>
                <View style={styles.owner}>
                  <Avatar url={member?.avatar} place="post" />
                  {!!member?.username && <Text type="name">{`@${member.username}`}</Text>}
                </View>
                <VeskButton title="Send now" fill disabled={isBusy} isLoading={isBusy} onPress={() => void request()} />
                <Text type="note" tone="secondary" style={styles.note}>
                  {translate('You will receive a confirmation once your request is accepted')}
                </Text>
              </View>
            </ScrollPage>
          )
        }}
      </Loaded>
    </Screen>
  )
}
