import {StyleSheet} from 'react-native'

import {TabBar} from '@/ui/tabs/TabBar'
import {space} from '@/ui/theme/themed'

export type FeedTab = 'friends' | 'trending'

const routes = [
  {key: 'friends', title: 'Friends'},
  {key: 'trending', title: 'Trending'},
] as const
const styles = StyleSheet.create({bar: {marginHorizontal: space.page}})

type Props = {shown: FeedTab; onChange: (tab: FeedTab, title: string) => void}

/** The feed of those whom one follows, and that of all others. */
export function FeedTabs({shown, onChange}: Props) {
  return (
    <TabBar
      routes={routes}
      index={routes.findIndex(({key}) => key === shown)}
      onPress={at => onChange(routes[at]!.key, routes[at]!.title)}
      style={styles.bar}
    />
  )
}
