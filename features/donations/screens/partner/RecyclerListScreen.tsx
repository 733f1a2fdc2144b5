import {StyleSheet} from 'react-native'

import {MiniHeader} from '@/ui/frame/MiniHeader'
import {Screen} from '@/ui/frame/Screen'
import {Image} from '@/ui/images/Image'
import {usePopTo} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {useTheme} from '@/ui/theme/useTheme'
import {RecyclerList} from './RecyclerList'
import {usePartners} from './usePartners'

const styles = StyleSheet.create({
  header: {height: 86},
  // As far from the right as the way back is wide.
  logo: {alignSelf: 'center', width: 200, height: 70, marginRight: 34},
})

/** Who makes something new of old clothes, and what. */
export function RecyclerListScreen({navigation, route}: ScreenProps<'RecyclerListScreen'>) {
  const {params} = route
  const popTo = usePopTo()
  const {isDark} = useTheme()
  const found = usePartners(params)
  const logo = found.partner?.logos?.find(({dark_mode}) => !!dark_mode === isDark)?.url

  const back = () => {
    if (params?.selectedProductIDS?.length) navigation.goBack()
    else popTo('PreUpcycleScreen', {recyclerID: null, recyclerLogo: null, upcycleItemId: null})
  }
  return (
    <Screen
      header={
        <MiniHeader
          containerStyles={styles.header}
          content={logo && <Image source={logo} style={styles.logo} contentFit="contain" alt={found.partner?.name} />}
          onClick={back}
        />
      }
    >
      <RecyclerList found={found} params={params} />
    </Screen>
  )
}
