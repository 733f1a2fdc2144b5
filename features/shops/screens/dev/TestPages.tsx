import {FlatList, StyleSheet, View} from 'react-native'

import {Screen} from '@/ui/frame/Screen'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  length: {flexDirection: 'row', paddingHorizontal: space.page, paddingVertical: space.m},
  row: {minHeight: size.touch, justifyContent: 'center', paddingHorizontal: space.page},
})

/** Shop pages to open in the shop browser, for developers. */
export function TestPages({urls}: {urls?: readonly string[]}) {
  const navigate = useNavigate()
  const open = (url: string) =>
    navigate('ExternalProductCartScreen', {
      selectedItem: {url},
      hideBottomBar: true,
      form: 'overlay',
      fromTestScreen: true,
    })
  return (
    <Screen menu>
      <View style={styles.length}>
        <Text type="body">{'Length: '}</Text>
        <View testID="browser-url-length">
          <Text type="body">{urls?.length}</Text>
        </View>
      </View>
      <FlatList
        testID="browserTestsUrlsContainer"
        data={urls}
        keyExtractor={url => url}
        showsVerticalScrollIndicator={false}
        renderItem={({item, index}) => (
          <Touchable testID={`browser-url-${index}`} style={styles.row} onPress={() => open(item)}>
            <Text type="body">{`${item.slice(0, 30)} - ${index}`}</Text>
          </Touchable>
        )}
      />
    </Screen>
  )
}
