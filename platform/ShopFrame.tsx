import {NavigationRouteContext} from '@react-navigation/native'
import {useContext, useEffect, useImperativeHandle, useRef, useState, type Ref} from 'react'
import {WebView} from 'react-native-webview'

import {addLayer} from './backSteps'
import {openOutside} from './openOutside'

export type ShopFrameHandle = {
  /** Runs a script in the page. */
  run: (text: string) => void
  /** Goes to a web page, as a link in the page on show would: the way back leads through all that was seen. */
  go: (url: string) => void
  back: () => void
  forward: () => void
  reload: () => void
}
export type ShopPlace = {
  /** Empty where a browser won't tell which page it is. */
  url: string
  canGoBack: boolean
  canGoForward: boolean
}
export type ShopFrameProps = {
  ref?: Ref<ShopFrameHandle>
  /** The page to begin with. Another one starts over, and whatever was typed is gone. */
  url: string
  title: string
  /** Another page begins to load. */
  onStart: () => void
  /** A page is there, and takes scripts. Its address is empty where a browser won't tell. */
  onLoad: (url: string) => void
  onMove: (place: ShopPlace) => void
  /** What a script in the page has sent, and from which address. */
  onMessage: (data: string, url: string) => void
  onFail: () => void
}

// Frames inside a page have addresses like these.
const isPage = (url: string) => /^(https?|about|blob|data):/i.test(url)

/** An outside shop's own pages. Back goes through them before it leaves. */
export function ShopFrame({ref, url, onStart, onLoad, onMove, onMessage, onFail}: ShopFrameProps) {
  const view = useRef<WebView>(null)
  const screen = useContext(NavigationRouteContext)?.key
  const [canGoBack, setCanGoBack] = useState(false)
  useImperativeHandle(ref, () => ({
    run: text => view.current?.injectJavaScript(text),
    go: address => {
      // A new `source` would do nothing where the frame began with this page.
      if (/^https?:/i.test(address)) view.current?.injectJavaScript(`location.href = ${JSON.stringify(address)}; true`)
    },
    back: () => view.current?.goBack(),
    forward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }))
  useEffect(() => {
    if (canGoBack) return addLayer({close: () => view.current?.goBack(), screen})
  }, [canGoBack, screen])

  return (
    <WebView
      ref={view}
      source={{uri: url}}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={request => {
        if (isPage(request.url)) return true
        void openOutside(request.url)
        return false
      }}
      allowsInlineMediaPlayback
      allowsBackForwardNavigationGestures
      nestedScrollEnabled
      onLoadStart={onStart}
      onLoad={({nativeEvent}) => onLoad(nativeEvent.url)}
      onNavigationStateChange={place => {
        setCanGoBack(place.canGoBack)
        // Some views begin without any address.
        if (place.url) onMove(place)
      }}
      onMessage={({nativeEvent}) => onMessage(nativeEvent.data, nativeEvent.url)}
      onFileDownload={({nativeEvent}) => void openOutside(nativeEvent.downloadUrl)}
      onError={onFail}
    />
  )
}
