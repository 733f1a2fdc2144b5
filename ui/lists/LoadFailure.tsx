import {cloudDrawing} from '../icons/drawings'
import {EmptyListPlaceholder} from './EmptyListPlaceholder'

type Props = {
  onRetry: () => void
  /** The rest of the list or form is on show: the message has no picture then. */
  isPart?: boolean
}

/** Stands where a page, a list or its next page could not be loaded. */
export const LoadFailure = ({onRetry, isPart}: Props) => (
  <EmptyListPlaceholder
    icon={isPart ? undefined : cloudDrawing}
    title="This could not be loaded"
    btnText="Try again"
    onClick={onRetry}
  />
)
