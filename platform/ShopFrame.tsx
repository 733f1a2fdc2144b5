import {NavigationRouteContext} from '@react-navigation/native'
import {useContext, useEffect, useImperativeHandle, useRef, useState, type Ref} from 'react'
import {WebView} from 'react-native-webview'

import {addLayer} from './backSteps'
import {openOutside} from './openOutside'

export type ShopFrameHandle = {
  /** Runs a script in the page. */
  run: (text: string) => void
  back: () => void
  forward: () => void
  reload: () => void
}
export type ShopPlace = {url: string; canGoBack: boolean; canGoForward: boolean}
export type ShopFrameProps = {
  ref?: Ref<ShopFrameHandle>
  /** The page to begin with. Another one starts over, and whatever was typed is gone. */
  url: string
  title: string
  /** Another page begins to load. */
  onStart: () => void
  /** A page is there, and takes scripts. */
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
        onMove(place)
      }}
      onMessage={({nativeEvent}) => onMessage(nativeEvent.data, nativeEvent.url)}
      onFileDownload={({nativeEvent}) => void openOutside(nativeEvent.downloadUrl)}
      onError={onFail}
    />
  )
}
