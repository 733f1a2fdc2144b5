import {Text} from '@/ui/Text'

/** What the item is called. It leaves room for the price beside it. */
export const Name = ({text}: {text?: string}) =>
  text ? (
    <Text type="bigName" style={{flex: 1, textTransform: 'uppercase'}}>
      {text}
    </Text>
  ) : null
