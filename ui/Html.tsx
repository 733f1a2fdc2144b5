import {door} from './door'

/** Text that the server sends as HTML, drawn as native text. Its library is big and loads when first needed. */
export const Html = door(() => import('./html/HtmlText')).component(({HtmlText}) => HtmlText)
