import {EmptyListPlaceholder} from './EmptyListPlaceholder'

/** Stands where a list, or its next page, could not be loaded. */
export const LoadFailure = ({onRetry}: {onRetry: () => void}) => (
  <EmptyListPlaceholder title="This could not be loaded" btnText="Try again" onClick={onRetry} />
)
