import {Platform, type TextStyle} from 'react-native'

type Font = Pick<TextStyle, 'fontFamily' | 'fontWeight'>

/**
 * In the browser a stand-in of the same size follows, for the moment until the typeface is loaded. `fontWeight` is for
 * that one: the files of the typeface have their own.
 */
const font = (android: Font, fontFamily: string, standIn: 'display' | 'body', fontWeight?: '600'): Font =>
  Platform.select({
    android,
    web: {fontFamily: `${fontFamily}, ${standIn}, sans-serif`, fontWeight},
    default: {fontFamily},
  })

export const BodyNormal = font({fontFamily: 'Inter-VariableFont_opsz,wght', fontWeight: '400'}, 'Inter-Regular', 'body')
export const BodyDemiBold = font(
  {fontFamily: 'Inter-VariableFont_opsz,wght', fontWeight: '600'},
  'Inter-Regular_SemiBold',
  'body',
  '600',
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
  '600',
)

/** The sizes of type; `Text` takes their names. */
export const typeStyles = {
  /** "Thank you", "Welcome". */
  display: {...ClashDisplayVariableSemibold, fontSize: 30, lineHeight: 36},
  /** A screen's name. */
  title: {...ClashDisplayVariableSemibold, fontSize: 22, lineHeight: 28},
  /** Sections, sheets, big buttons. */
  heading: {...ClashDisplayVariableSemibold, fontSize: 18, lineHeight: 24},
  /** What one types. */
  input: {...ClashDisplayVariableRegular, fontSize: 16, lineHeight: 22},
  /** What a page, a notice or a chat is about. */
  bigName: {...ClashDisplayVariableSemibold, fontSize: 16, lineHeight: 22},
  /** Names, small buttons. */
  name: {...ClashDisplayVariableSemibold, fontSize: 14, lineHeight: 20},
  /** Names on tiles and small cards. */
  smallName: {...ClashDisplayVariableSemibold, fontSize: 11, lineHeight: 16},
  /** The label of a row. */
  row: {...ClashDisplayVariableMedium, fontSize: 14, lineHeight: 20},
  /** Chips, small buttons. */
  chip: {...ClashDisplayVariableMedium, fontSize: 12, lineHeight: 16},
  /** Where a chip's size finds no room. */
  caption: {...ClashDisplayVariableMedium, fontSize: 11, lineHeight: 16},
  /** Sentences. */
  body: {...ClashDisplayVariableRegular, fontSize: 14, lineHeight: 20},
  /** Prices, counts, times. */
  note: {...BodyNormal, fontSize: 12, lineHeight: 16},
  /** Badges, words under icons. */
  tag: {...ClashDisplayVariableSemibold, fontSize: 10, lineHeight: 14},
  /** Words under icons that stand close together. */
  smallTag: {...ClashDisplayVariableSemibold, fontSize: 8, lineHeight: 11},
} satisfies Record<string, TextStyle>
