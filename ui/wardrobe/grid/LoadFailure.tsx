import {EmptyListPlaceholder} from '../../lists/EmptyListPlaceholder'

export const LoadFailure = ({onRetry}: {onRetry: () => void}) => (
  <EmptyListPlaceholder title="Nothing to show right now" btnText="Try again" onClick={onRetry} />
)
