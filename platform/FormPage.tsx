import {WebView, type WebViewMessageEvent} from 'react-native-webview'

type Fields = Record<string, string>
type Props = {
  url: string
  /** The form that the page sends here goes to `onSent` instead. */
  target: string
  onSent: (fields: Fields) => void
}

const catchForm = (target: string) => `(() => {
  const send = HTMLFormElement.prototype.submit
  HTMLFormElement.prototype.submit = function () {
    if (this.action !== ${JSON.stringify(target)}) return send.call(this)
    window.ReactNativeWebView.postMessage(JSON.stringify(Object.fromEntries(new FormData(this))))
  }
})()
true`

/** A page from outside that answers with a form. */
export function FormPage({url, target, onSent}: Props) {
  const {host} = new URL(url)
  const read = ({nativeEvent}: WebViewMessageEvent) => {
    // Other pages have nothing to answer.
    if (new URL(nativeEvent.url).host === host) onSent(JSON.parse(nativeEvent.data) as Fields)
  }
  return (
    <WebView
      source={{uri: url}}
      originWhitelist={['https://*']}
      injectedJavaScriptBeforeContentLoaded={catchForm(target)}
      onMessage={read}
    />
  )
}
