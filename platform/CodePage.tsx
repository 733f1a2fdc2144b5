import {WebView} from 'react-native-webview'

export type CodePageProps = {
  url: string
  /** Where the page leads in the end; that address carries the code. */
  target: string
  onCode: (code: string) => void
  /** It leads there without a code, as after a refusal. */
  onFailure: () => void
}

/** A page from outside that answers with a code in the address to which it leads. */
export function CodePage({url, target, onCode, onFailure}: CodePageProps) {
  return (
    <WebView
      source={{uri: url}}
      originWhitelist={['https://*', 'http://*']}
      onShouldStartLoadWithRequest={({url: next}) => {
        if (!next.startsWith(target)) return true
        const code = new URL(next).searchParams.get('code')
        if (code) onCode(code)
        else onFailure()
        return false
      }}
    />
  )
}
