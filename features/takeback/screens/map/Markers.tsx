import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import Svg, {Circle, Path} from 'react-native-svg'

import type {TakeBackPoint} from '@/api/records/takeback'
import {Image} from '@/ui/images/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {themed} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  pin: {width: 30, height: 42},
  // Its middle stands on the place, not its lower edge.
  dotGround: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{translateY: 15}],
  },
  dot: {
    width: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7.5,
    backgroundColor: colors.black,
  },
  inside: {width: 13, height: 13, borderRadius: 6.5, borderWidth: 1, borderColor: colors.white},
})

/** A point on the map: its carrier's pin, else a dot in its colour. The chosen one has a dark pin. */
export function PointMarker({point, isActive}: {point?: TakeBackPoint; isActive: boolean}) {
  const [hasFailed, setHasFailed] = useState(false)
  const {icon, color = colors.black} = point?.carrier?.marker ?? {}
  if (isActive)
    return (
      <Svg width={30} height={42} viewBox="0 0 30 42">
        <Path
          d="M15 1a14 14 0 0 1 14 14c0 9-14 26-14 26S1 24 1 15A14 14 0 0 1 15 1z"
          fill={colors.ink}
          stroke={colors.white}
        />
        <Circle cx={15} cy={15} r={6} fill={colors.white} />
      </Svg>
    )
  if (icon && !hasFailed)
    return <Image source={icon} contentFit="contain" style={styles.pin} alt="" onError={() => setHasFailed(true)} />
  return (
    <View style={styles.dotGround}>
      <View style={styles.dot}>
        <View style={[styles.inside, {backgroundColor: color}]} />
      </View>
    </View>
  )
}

const useStyles = themed(({isDark}) => {
  const circle = {alignItems: 'center', justifyContent: 'center', borderRadius: 19} as const
  return {
    around: {
      ...circle,
      width: 38,
      height: 38,
      backgroundColor: isDark ? 'rgba(176,179,181,0.5)' : 'rgba(57,57,57,0.5)',
    },
    bubble: {...circle, width: 30, height: 30, backgroundColor: isDark ? 'rgba(40,40,41,1)' : '#393939'},
    count: {fontWeight: '700'},
  }
})

/** Stands for points that are too near to each other. */
export function ClusterMarker({count}: {count: number}) {
  const {around, bubble, count: figure} = useStyles()
  return (
    <View style={around}>
      <View style={bubble}>
        <Text type="bigName" tone="white" style={figure}>
          {count}
        </Text>
      </View>
    </View>
  )
}
