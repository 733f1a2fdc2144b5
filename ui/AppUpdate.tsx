import {NavigationContext} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
import Svg, {Circle, G, Path, Rect} from 'react-native-svg'

import {useTaps} from '@/api/useTaps'
import {openOutside} from '@/platform/openOutside'
import {useAppSize} from './frame/useAppSize'
import {Overlay} from './overlay/Overlay'
import {Text} from './Text'
import {colors} from './theme/colors'
import {radius, size, space} from './theme/themed'
import {Touchable} from './Touchable'

const styles = StyleSheet.create({
  backdrop: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.7)'},
  card: {
    alignItems: 'center',
    gap: space.m,
    maxWidth: 420,
    padding: space.xl,
    borderRadius: radius.sheet,
    overflow: 'hidden',
    backgroundColor: colors.accent,
  },
  title: {fontSize: 26, lineHeight: 32, color: colors.white, textAlign: 'center'},
  text: {fontSize: 12, lineHeight: 18, color: colors.white, textAlign: 'center', maxWidth: 270},
  button: {
    width: 300,
    maxWidth: '100%',
    minHeight: size.button,
    marginTop: space.l,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.card,
    backgroundColor: colors.white,
  },
  label: {color: colors.black},
})

/** Lines that run behind the card's content. */
const Lines = () => (
  <Svg style={StyleSheet.absoluteFill} viewBox="0 0 340 480" preserveAspectRatio="xMidYMid slice" aria-hidden>
    <G fill="none" stroke="#fff" strokeOpacity={0.16} strokeWidth={1.5}>
      {[0, 26, 52, 78, 104].map(shift => (
        <Path
          key={shift}
          d={`M-20 ${60 + shift}C70 ${-30 + shift} 130 ${170 + shift} 210 ${80 + shift}s130-40 170 10`}
        />
      ))}
    </G>
  </Svg>
)

/** A phone whose wardrobe gets something new. */
const Illustration = ({width}: {width: number}) => (
  <Svg width={width} height={width} viewBox="0 0 200 200" aria-hidden>
    <Circle cx={100} cy={100} r={84} fill="#fff" fillOpacity={0.16} />
    <Rect x={62} y={24} width={76} height={152} rx={14} fill="#14352A" />
    <Rect x={68} y={30} width={64} height={140} rx={9} fill="#fff" />
    <Rect x={90} y={35} width={20} height={4} rx={2} fill="#14352A" />
    <G fill="none" stroke="#14352A" strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M96 57a4 4 0 1 1 6 3.5c-1.5 1-2 1.7-2 3.5l18 11H82l18-11" />
    </G>
    <Path d="M88 78h24l6 10-7 4v24H89V92l-7-4z" fill="#F49F0B" />
    <Rect x={76} y={126} width={48} height={5} rx={2.5} fill="#DDE9E3" />
    <Rect x={76} y={126} width={33} height={5} rx={2.5} fill="#3D996E" />
    <Rect x={84} y={138} width={32} height={4} rx={2} fill="#DDE9E3" />
    <Circle cx={140} cy={146} r={23} fill="#fff" />
    <Path
      d="M140 135v20M131 147l9 9 9-9"
      fill="none"
      stroke="#3D996E"
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M36 62l3 7 7 3-7 3-3 7-3-7-7-3 7-3zM162 44l2 5 5 2-5 2-2 5-2-5-5-2 5-2z" fill="#fff" />
  </Svg>
)

/** Covers the app when its version may no longer be used. There is no way around it but the store. */
export function AppUpdate({appUpdateLink}: {appUpdateLink?: string}) {
  const {width} = useAppSize()
  const tap = useTaps('Update Modal')
  const handleDownload = () => {
    tap('Update Btn', {tap_element_id: 'update_modal_btn'})
    if (appUpdateLink) void openOutside(appUpdateLink)
  }
  return (
    // It belongs to no screen: a notice or a link that opens another one leaves it standing.
    <NavigationContext value={undefined}>
      <Overlay order={1_000_002} isModal>
        <View style={styles.backdrop} role="alertdialog" aria-modal accessibilityViewIsModal>
          <View style={[styles.card, {width: width - 50}]}>
            <Lines />
            <View>
              <Illustration width={Math.min(width, 420) / 2 + 20} />
            </View>
            <Text font="ClashDisplayVariableSemibold" style={styles.title}>
              Update Available
            </Text>
            <Text style={styles.text}>
              Update the app to ensure you have access to the latest features and improvements.
            </Text>
            <Touchable style={styles.button} onPress={handleDownload}>
              <Text type="bigName" style={styles.label}>
                Download
              </Text>
            </Touchable>
          </View>
        </View>
      </Overlay>
    </NavigationContext>
  )
}
