import {View} from 'react-native'

import {Shimmer} from './Shimmer'

const widths = [110, 100, 100, 100, 100]

/** A row of tabs or chips that is still loading. */
export const FeaturesSceleton = () => (
  <View
    style={{flexDirection: 'row', height: 22, gap: 10, paddingHorizontal: 20, overflow: 'hidden'}}
    role="progressbar"
    aria-label="Loading"
  >
    {widths.map((width, index) => (
      <Shimmer key={index} width={width} height={22} radius={11} />
    ))}
  </View>
)
