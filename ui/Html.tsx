import type {TextStyle} from 'react-native'

import {withoutMarks} from '@/lib/withoutMarks'
import {door} from './door'
import {Boundary} from './frame/Boundary'
import type {HtmlProps} from './html/HtmlText'
import {Text} from './Text'

const Words = ({html, style, isSmall}: HtmlProps) => (
  <Text type="body" style={[isSmall && {fontSize: 12, lineHeight: 18}, style as TextStyle]}>
    {withoutMarks(html)}
  </Text>
)
const HtmlText = door(() => import('./html/HtmlText')).component(module => module.HtmlText, Words)

/** Text that the server sends as HTML, drawn as native text. Its library is big: until it has come, the words show plainly. */
export const Html = (props: HtmlProps) => (
  <Boundary fallback={<Words {...props} />}>
    <HtmlText {...props} />
  </Boundary>
)
