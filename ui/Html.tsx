import {lazy, Suspense} from 'react'

import type {HtmlProps} from './html/HtmlText'

const HtmlText = lazy(async () => ({default: (await import('./html/HtmlText')).HtmlText}))

/** Text that the server sends as HTML, drawn as native text. Its library is big and loads when first needed. */
export const Html = (props: HtmlProps) => (
  <Suspense fallback={null}>
    <HtmlText {...props} />
  </Suspense>
)
