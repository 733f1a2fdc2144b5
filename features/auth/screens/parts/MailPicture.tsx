import Svg, {G, Path} from 'react-native-svg'

import {colors} from '@/ui/theme/colors'

/** A letter with a dress on it, on its way into the wardrobe. */
export const MailPicture = ({width}: {width: number}) => (
  <Svg width={width} height={(width * 200) / 330} viewBox="0 0 330 200" strokeLinejoin="round" aria-hidden>
    <Path d="M30 178h270" stroke="#3B3B3B" strokeWidth={2} strokeLinecap="round" />
    <Path d="M75 88l90-46 90 46v90H75Z" fill="#2c7351" />
    <Path d="M95 34q0-8 8-8h124q8 0 8 8v110H95Z" fill="#F2EFE8" />
    <G stroke={colors.accent} strokeWidth={2.5} fill="none" strokeLinecap="round">
      <Path d="M160 43a5 5 0 1 1 7.500 4.300Q165 49 165 52l-17 10M165 52l17 10" />
      <Path
        d="M152 59q1 14-4 23l-12 42h58l-12-42q-5-9-4-23l-5-2q-8 12-16 0ZM148 82q17 5 34 0"
        fill={colors.accent}
        fillOpacity={0.18}
      />
    </G>
    <Path d="M109 48h18M109 58h12M203 48h18M209 58h12" stroke="#dfddd6" strokeWidth={4} strokeLinecap="round" />
    <Path d="M75 88l66 48-66 42ZM255 88l-66 48 66 42Z" fill="#42A878" />
    <Path d="M75 178l78-53q12-8 24 0l78 53Z" fill={colors.accent} />
    <G>
      <Path d="M252 52a24 24 0 1 0 .1 0Z" fill={colors.orange} />
      <Path d="M241 77l8 8 15-17" stroke="#fff" strokeWidth={5} strokeLinecap="round" fill="none" />
    </G>
    <Path d="M40 70h18M32 86h26M44 102h14" stroke="#5A5A5A" strokeWidth={4} strokeLinecap="round" />
  </Svg>
)
