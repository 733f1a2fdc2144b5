import {View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'

const margin = {marginHorizontal: 20}

function Card() {
  return (
    <View style={{gap: 10, marginBottom: 40}}>
      <View style={[{flexDirection: 'row', alignItems: 'center', gap: 10}, margin]}>
        <Shimmer width={25} height={25} radius={13} />
        <Shimmer width={100} height={12} radius={4} style={{marginRight: 'auto'}} />
        <Shimmer width={80} height={12} radius={4} />
        <Shimmer width={30} height={12} radius={4} />
      </View>
      <Shimmer width="auto" height={200} radius={4} style={margin} />
      <Shimmer width={150} height={20} radius={4} style={margin} />
    </View>
  )
}

/** Posts that are still loading. */
export function SingleStylingItemSkeleton({numRows}: {numRows?: number}) {
  const translate = useTranslate()
  return (
    <View role="progressbar" aria-label={translate('Loading')}>
      {Array.from({length: numRows || 1}, (_, at) => (
        <Card key={at} />
      ))}
    </View>
  )
}
