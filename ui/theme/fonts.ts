import {Platform, type TextStyle} from 'react-native'

type Font = Pick<TextStyle, 'fontFamily' | 'fontWeight'>

const font = (android: Font, ios: Font): Font => Platform.select({android, default: ios})

export const BodyNormal = font(
  {fontFamily: 'Inter-VariableFont_opsz,wght', fontWeight: '400'},
  {fontFamily: 'Inter-Regular'},
)
export const BodyDemiBold = font(
  {fontFamily: 'Inter-VariableFont_opsz,wght', fontWeight: '600'},
  {fontFamily: 'Inter-Regular_SemiBold'},
)
export const ClashDisplayVariableLight = font(
  {fontFamily: 'ClashDisplay-Light'},
  {fontFamily: 'ClashDisplayVariable-Bold_Light'},
)
export const ClashDisplayVariableRegular = font(
  {fontFamily: 'ClashDisplay-Regular'},
  {fontFamily: 'ClashDisplayVariable-Bold_Regular'},
)
export const ClashDisplayVariableMedium = font(
  {fontFamily: 'ClashDisplay-Medium'},
  {fontFamily: 'ClashDisplayVariable-Bold_Medium'},
)
export const ClashDisplayVariableSemibold = font(
  {fontFamily: 'ClashDisplay-Semibold'},
  {fontFamily: 'ClashDisplayVariable-Bold_Semibold'},
)
