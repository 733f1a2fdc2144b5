import {StyleSheet, View} from 'react-native'

import {Shimmer} from '@/ui/lists/Shimmer'
import {radius, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  box: {alignItems: 'center', gap: space.l},
  dots: {flexDirection: 'row', gap: 6},
})

/** Stands in for the banners and their heading. */
export const PreTakeBackSceleton = () => (
  <View style={styles.box}>
    <Shimmer height={168} radius={0} />
    <View style={styles.dots}>
      {[0, 1, 2].map(dot => (
        <Shimmer key={dot} width={8} height={8} radius={4} />
      ))}
    </View>
    <Shimmer width="50%" height={22} />
    <Shimmer width="90%" height={40} radius={radius.picture} />
  </View>
)
