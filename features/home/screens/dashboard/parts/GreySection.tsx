import type {ReactNode} from 'react'
import {View} from 'react-native'

import {SectionHeader} from '@/features/blocks/SectionHeader'
import {Button} from '@/ui/forms/Button'
import {space, themed} from '@/ui/theme/themed'

type Props = {
  title?: string
  description?: string
  /** Leads to all of what is shown. */
  more?: {title: string; onPress: () => void}
  children: ReactNode
}

const useStyles = themed(theme => ({
  section: {paddingVertical: space.gap, marginBottom: space.xl, backgroundColor: theme.themeGrayBackgroundColor},
}))

/** A block on a grey ground as wide as the screen. */
export function GreySection({title, description, more, children}: Props) {
  return (
    <View style={useStyles().section}>
      <SectionHeader
        title={title}
        description={description}
        bgStoreColor="transparent"
        rightRedirection={more && (() => <Button kind="quiet" {...more} />)}
      />
      {children}
    </View>
  )
}
