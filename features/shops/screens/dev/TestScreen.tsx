import {useRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'

import {withQuery} from '@/api/route'
import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {config} from '@/platform/config'
import {ShopFrame, type ShopFrameHandle} from '@/platform/ShopFrame'
import {useAppStore} from '@/store'
import {Screen} from '@/ui/frame/Screen'
import {useAppSize} from '@/ui/frame/useAppSize'
import {Image} from '@/ui/images/Image'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {serverScript} from '../scripts/texts'

const styles = StyleSheet.create({
  frame: {position: 'absolute', width: 0, height: 0, overflow: 'hidden'},
  page: {gap: space.l, padding: space.page},
})

const widths = ['870px - original', '500px', '400px', '300px', '800px', '500px', '400px', '300px']
const query = {page: 1, per_page: 8, items_list: 1, type: 'price_alert', items_list_limit: 10}

/** For developers: runs the page scripts in a shop's page, and shows one photo in several widths. */
export function TestScreen() {
  const store = useAppStore()
  const frame = useRef<ShopFrameHandle>(null)
  const {width} = useAppSize()
  useRecord(withQuery(api.wishlistCollections, query), {version: '7.2'})

  const inject = () => {
    console.log('Test: loaded')
    frame.current?.run(serverScript(store.getState().jsScripts.data ?? {}))
  }
  return (
    <Screen menu>
      <View style={styles.frame} aria-hidden>
        <ShopFrame
          ref={frame}
          url={`${config.webAppUrl}/shops/northline/coat`}
          title="Test"
          onStart={() => console.log('Test: begins to load')}
          onLoad={inject}
          onMove={() => {}}
          onMessage={(data, url) => console.log('Test:', url, data)}
          onFail={() => console.log('Test: failed')}
        />
      </View>
      <ScrollView contentContainerStyle={styles.page}>
        {widths.map((caption, at) => (
          <View key={at}>
            <Image
              source={`${config.webAppUrl}/pictures/library/photo-1.jpg?width=${parseInt(caption, 10)}`}
              style={{width: width - 40, height: width - 40}}
              contentFit="cover"
              alt=""
            />
            <Text type="body">{caption}</Text>
          </View>
        ))}
      </ScrollView>
    </Screen>
  )
}
