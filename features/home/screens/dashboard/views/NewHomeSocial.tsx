import {View} from 'react-native'

import type {ContentBlock} from '@/api/records/blocks'
import {FitWidthImage} from '@/ui/images/FitWidthImage'
import {space, themed} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {useDashboard} from '../DashboardContext'
import {extrasOf, typeOf} from '../shownBlocks'
import {NewHomeSocialConnections} from './NewHomeSocialConnections'
import {NewHomeSocialInfluencer} from './NewHomeSocialInfluencer'
import {NewHomeSocialItems} from './NewHomeSocialItems'

const useStyles = themed(theme => ({
  frame: {marginBottom: space.xl, paddingBottom: space.l, backgroundColor: theme.themeGrayBackgroundColor},
}))

/** What goes on among people: a block of blocks. */
export function NewHomeSocial({block}: {block: ContentBlock<ContentBlock<never>>}) {
  const styles = useStyles()
  const {isDark} = useTheme()
  const {lists} = useDashboard()
  const {backgroundImage} = extrasOf(block)
  const picture = isDark ? backgroundImage?.dark : backgroundImage?.normal
  return (
    <View style={styles.frame}>
      {!!picture && <FitWidthImage source={picture} ratio={700 / 320} />}
      {block.items?.map(part => {
        const type = typeOf(part)
        const loaded = lists[type]
        if (!part.items?.length && !loaded?.length) return null
        // Once loaded, even an empty list stands in place of the block's own.
        const filled = {...part, items: (loaded ?? part.items) as never[]}
        if (type === 'NEW_HOME_SOCIAL_ITEMS') return <NewHomeSocialItems key={type} block={filled} />
        if (type === 'NEW_HOME_SOCIAL_INFLUENCER') return <NewHomeSocialInfluencer key={type} block={filled} />
        if (type === 'NEW_HOME_SOCIAL_CONNECTION') return <NewHomeSocialConnections key={type} block={filled} />
        return null
      })}
    </View>
  )
}
