import {StyleSheet, View} from 'react-native'

import type {LibraryAsset} from '@/platform/library'
import {alert} from '@/platform/alert'
import {deleteAsset} from '@/platform/library'
import {useAppDispatch} from '@/store'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {IconButton} from '@/ui/forms/IconButton'
import {SafeAreaView} from '@/ui/frame/SafeAreaView'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {TrashIcon} from '@/ui/icons/TrashIcon'
import {Image} from '@/ui/images/Image'
import {Overlay} from '@/ui/overlay/Overlay'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {Clip} from '@/ui/video/Clip'

type Props = {asset: LibraryAsset; onClose: () => void; onDeleted: (uri: string) => void}

const styles = StyleSheet.create({
  screen: {...StyleSheet.absoluteFill, backgroundColor: colors.black},
  bar: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: space.m},
  picture: {flex: 1},
})

/** One photo or clip of the device on the whole screen, with the way to delete it there. */
export function AssetPreview({asset: {node}, onClose, onDeleted}: Props) {
  const dispatch = useAppDispatch()
  const {uri, filename} = node.image
  const kind = node.type.includes('video') ? 'Video' : 'Image'

  const remove = async () => {
    try {
      await deleteAsset(uri)
      dispatch(openAlertMobile('success', `${kind} deleted successfully`))
      onDeleted(uri)
    } catch (error) {
      console.log(error)
      dispatch(openAlertMobile('error', `Failed to delete ${kind}`))
    }
  }
  const handleDeleteVideo = () =>
    alert(`Delete ${kind}`, `Are you sure you want to delete this ${kind}?`, [
      {text: 'Cancel', style: 'cancel'},
      {text: 'Delete', style: 'destructive', onPress: () => void remove()},
    ])

  return (
    <Overlay isModal onDismiss={onClose}>
      <View style={styles.screen} role="dialog" aria-modal aria-label={filename}>
        <SafeAreaView>
          <View style={styles.bar}>
            <IconButton label="Close" onPress={onClose}>
              <CloseIcon color={colors.white} />
            </IconButton>
            <IconButton label={`Delete ${kind}`} onPress={handleDeleteVideo}>
              <TrashIcon color={colors.white} />
            </IconButton>
          </View>
          <View style={styles.picture}>
            {kind === 'Video' ? (
              <Clip uri={uri} isPlaying />
            ) : (
              <Image style={StyleSheet.absoluteFill} source={uri} contentFit="contain" alt="" />
            )}
          </View>
        </SafeAreaView>
      </View>
    </Overlay>
  )
}
