import {html, raw} from 'hono/html'

/**
 * Stands in for what a phone's web view can do. In a browser the app shows a shop's page in a frame without an origin,
 * and can only send it messages: texts to run, and the ways back and forward. Each page keeps its place among the
 * others in the browser's history, so that "back" never leads out of the frame.
 */
export const bridge = html`<script>
  ${raw(`
  if (parent !== window) {
    const tell = what => parent.postMessage({...what, url: location.href}, '*')
    window.ReactNativeWebView = {postMessage: data => tell({kind: 'message', data})}
    addEventListener('message', ({source, data}) => {
      if (source !== parent) return
      if (data.kind === 'ask') tell({kind: 'here'})
      if (data.kind === 'run') (0, eval)(data.text)
      if (data.kind === 'place') history.replaceState({place: data.place}, '')
      if (data.kind === 'go') history.go(data.by)
      if (data.kind === 'reload') location.reload()
    })
    addEventListener('pagehide', () => tell({kind: 'left'}))
    addEventListener('load', () => tell({kind: 'loaded', place: history.state?.place}))
  }`)}
</script>`
