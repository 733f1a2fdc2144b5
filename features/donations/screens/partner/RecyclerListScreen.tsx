import {StyleSheet} from 'react-native'

import {MiniHeader} from '@/ui/frame/MiniHeader'
import {Screen} from '@/ui/frame/Screen'
import {Logo} from '@/ui/images/Logo'
import {usePopTo} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'
import {useTheme} from '@/ui/theme/useTheme'
import {RecyclerList} from './RecyclerList'
import {usePartners} from './usePartners'

const styles = StyleSheet.create({
  header: {height: 86},
  // As far from the right as the way back is wide.
  logo: {alignSelf: 'center', marginRight: 34, backgroundColor: 'transparent'},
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
          content={logo && <Logo url={logo} side={70} style={styles.logo} alt={found.partner?.name} />}
          onClick={back}
        />
      }
    >
      <RecyclerList found={found} params={params} />
    </Screen>
  )
}
