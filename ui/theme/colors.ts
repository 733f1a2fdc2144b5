/** Colours that are the same in every theme. */
export const colors = {
  /** Main buttons, the chosen tab, icons, edges. Too pale for small text. */
  accent: '#3D996E',
  /** The ground of chosen chips and status badges. */
  deepGreen: '#2B7552',
  white: '#FFFFFF',
  /** What lies around pictures and films that fill the screen, and text on white controls. */
  black: '#000000',
  /** Text on orange and pink. */
  ink: '#1C1C1E',
  orange: '#F49F0B',
  pink: '#ED91DE',
  heart: '#D9445B',
  /** The ground under pictures of clothes, some of which are cut out. It is as light in the dark theme. */
  picture: '#F4F3F0',
  /** Holds the place of a picture that is on its way, on any ground. */
  awaited: 'rgba(128,128,128,0.2)',
  /** A pin or a film in a picture's corner. */
  pictureSign: '#AAAAAA',
  /** What was refused or went wrong, and what waits to be paid. */
  refused: '#FF6961',
  unpaid: '#FF8D1A',
  messages: '#F08700',
  error: '#f44336',
  placeholder: '#767676',
  text: '#3B3B3B',
  /** What lies behind a sheet, behind a dialog, behind a control on a picture. */
  behindSheet: 'rgba(0,0,0,0.5)',
  behindDialog: 'rgba(0,0,0,0.3)',
  onPicture: 'rgba(0,0,0,0.6)',
}
