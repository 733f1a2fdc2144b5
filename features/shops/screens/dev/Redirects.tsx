import {ScrollView} from 'react-native'

import {Screen} from '@/ui/frame/Screen'
import {space} from '@/ui/theme/themed'
import {buttonTypes, SampleButtons, sampleGround, SampleInputs} from './Samples'

const buttons = [
  ...buttonTypes,
  {type: 'green', title: 'Save and Exit'},
  {type: 'green', size: 'small'},
  {type: 'green', size: 'large'},
] as const

/** For developers: fields and buttons in the frame of an ordinary screen. */
export const Redirects = () => (
  <Screen menu>
    <ScrollView
      automaticallyAdjustKeyboardInsets
      style={{backgroundColor: sampleGround}}
      contentContainerStyle={{paddingHorizontal: space.page, paddingBottom: space.xl}}
    >
      <SampleInputs />
      <SampleButtons buttons={buttons} />
    </ScrollView>
  </Screen>
)
