import {Platform, type TextStyle} from 'react-native'

type Font = Pick<TextStyle, 'fontFamily' | 'fontWeight'>

/** In the browser a stand-in of the same size follows, for the moment until the typeface is loaded. */
const font = (android: Font, fontFamily: string, standIn: 'display' | 'body'): Font =>
  Platform.select({android, web: {fontFamily: `${fontFamily}, ${standIn}, sans-serif`}, default: {fontFamily}})

export const BodyNormal = font({fontFamily: 'Inter-VariableFont_opsz,wght', fontWeight: '400'}, 'Inter-Regular', 'body')
export const BodyDemiBold = font(
  {fontFamily: 'Inter-VariableFont_opsz,wght', fontWeight: '600'},
  'Inter-Regular_SemiBold',
  'body',
)
export const ClashDisplayVariableLight = font(
  {fontFamily: 'ClashDisplay-Light'},
  'ClashDisplayVariable-Bold_Light',
  'display',
)
export const ClashDisplayVariableRegular = font(
  {fontFamily: 'ClashDisplay-Regular'},
  'ClashDisplayVariable-Bold_Regular',
  'display',
)
export const ClashDisplayVariableMedium = font(
  {fontFamily: 'ClashDisplay-Medium'},
  'ClashDisplayVariable-Bold_Medium',
  'display',
)
export const ClashDisplayVariableSemibold = font(
  {fontFamily: 'ClashDisplay-Semibold'},
  'ClashDisplayVariable-Bold_Semibold',
  'display',
)
