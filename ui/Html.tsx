import type {TextStyle} from 'react-native'

import {withoutMarks} from '@/lib/withoutMarks'
import {door} from './door'
import {Boundary} from './frame/Boundary'
import type {HtmlProps} from './html/HtmlText'
import {Text} from './Text'

const bold = /<(?:b|strong)>(.*?)<\/(?:b|strong)>/s
/** Words in one block, with no sign but those that `withoutMarks` knows. */
const simple = /^(?:<div>)?(?:[^<&]|<\/?(?:b|strong)>|&(?:amp|lt|gt|quot|apos|nbsp|#\w+);)*(?:<\/div>)?$/

function Words({html, style, isSmall}: HtmlProps) {
  const given = [isSmall && {fontSize: 12, lineHeight: 18}, style as TextStyle]
  return (
    <Text type="body" style={given}>
      {html.split(bold).map((part, at) =>
        // Every second part was bold.
        at % 2 && !isSmall ? (
          <Text key={at} type="body" font="ClashDisplayVariableSemibold" style={given}>
            {withoutMarks(part)}
          </Text>
        ) : (
          withoutMarks(part)
        ),
      )}
    </Text>
  )
}
const HtmlText = door(() => import('./html/HtmlText')).component(module => module.HtmlText, Words)

/**
 * Text that the server sends as HTML, drawn as native text. Words of which some are bold are quickly drawn, as lists need
 * them. For all else there is a big library; until it has come, and if it never does, the words show without it.
 */
export const Html = (props: HtmlProps) =>
  simple.test(props.html) ? (
    <Words {...props} />
  ) : (
    <Boundary fallback={<Words {...props} />}>
      <HtmlText {...props} />
    </Boundary>
  )
