import {StyleSheet} from 'react-native'

import {IconButton} from '@/ui/forms/IconButton'
import {Screen} from '@/ui/frame/Screen'
import {BackIcon} from '@/ui/icons/BackIcon'
import type {ScreenProps} from '@/ui/screen'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {PointsMap} from './PointsMap'
import {typeOf} from './search'

const styles = StyleSheet.create({back: {marginLeft: space.page - 14}})

/** The drop-off points of one type, or of all. */
export function MapScreen({route, navigation}: ScreenProps<'MapScreen'>) {
  const type = typeOf(route.params?.type)
  return (
    <Screen>
      <PointsMap
        key={type}
        form="screen"
        first={{type}}
        left={
          <IconButton label="Back" style={styles.back} onPress={() => navigation.goBack()}>
            <BackIcon color={colors.accent} />
          </IconButton>
        }
      />
    </Screen>
  )
}
