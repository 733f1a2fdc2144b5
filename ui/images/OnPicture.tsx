import type {ReactNode} from 'react'
import {View} from 'react-native'

import {colors} from '../theme/colors'

type Props = {size?: number; children: ReactNode}

/** The dark round ground that keeps an icon legible on any picture. */
export const OnPicture = ({size = 30, children}: Props) => (
  <View
    style={{
      width: size,
      height: size,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: size / 2,
      backgroundColor: colors.onPicture,
    }}
  >
    {children}
  </View>
)
