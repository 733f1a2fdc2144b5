import type {ReactNode} from 'react'
import {View} from 'react-native'

import {space, themed} from '../theme/themed'

const useStyles = themed(theme => ({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.gap,
    paddingHorizontal: space.page,
    paddingVertical: space.gap,
    borderTopWidth: 1,
    borderTopColor: theme.borderBottomColor,
    backgroundColor: theme.themeMainBackgroundColor,
  },
}))

/** Stands below a page that scrolls, so that its main buttons are always in reach. */
export const FootBar = ({children}: {children: ReactNode}) => <View style={useStyles().bar}>{children}</View>
