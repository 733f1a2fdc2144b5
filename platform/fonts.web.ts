import {Asset} from 'expo-asset'

import {typefaces} from './typefaces'

const face = ([name, file]: [string, number]) => `@font-face {
  font-family: "${name}";
  src: url("${Asset.fromModule(file).uri}");
  font-weight: 100 900;
  font-display: swap;
}`

// Until a typeface is here, the device's own stands in, scaled to the same width and height: no text moves.
const standIn = (name: string, size: string, ascent: string, descent: string) => `@font-face {
  font-family: "${name}";
  src: local("Arial"), local("Liberation Sans"), local("Roboto"), local("Helvetica Neue");
  size-adjust: ${size};
  ascent-override: ${ascent};
  descent-override: ${descent};
  line-gap-override: 0%;
}`

const rules = [
  ...Object.entries(typefaces).map(face),
  standIn('display', '100%', '100%', '26%'),
  standIn('body', '107.5%', '90%', '22.5%'),
  // The ring lies inside, where no list cuts it off; its white part shows on what is green itself.
  `:focus-visible:not(input, textarea, [tabindex="-1"]) {
    outline: 2px solid #3D996E;
    outline-offset: -2px;
    box-shadow: inset 0 0 0 4px #fff;
  }`,
  // No key leads to these: they take the focus when they open.
  '[tabindex="-1"] { outline: none }',
  // The screens below the one in front keep their size. Without it, their lists would come back at the top.
  '[style*="display: none"]:has([data-testid="screen"]) { display: flex !important; visibility: hidden }',
]

/** The browser loads a typeface when some text first needs it; nothing waits for it. */
export const loadFonts = async () => {
  const sheet = document.createElement('style')
  sheet.textContent = rules.join('\n')
  document.head.append(sheet)
}
