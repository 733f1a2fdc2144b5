import {Text} from '@/ui/Text'

/** What the item is called. It leaves room for the price beside it. */
export const Name = ({text}: {text?: string}) =>
  text ? (
    <Text type="name" style={{flex: 1, fontSize: 16, lineHeight: 22, textTransform: 'uppercase'}}>
      {text}
    </Text>
  ) : null
