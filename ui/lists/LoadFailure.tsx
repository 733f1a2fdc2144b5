import {cloudDrawing} from '../icons/drawings'
import {EmptyListPlaceholder} from './EmptyListPlaceholder'

type Props = {
  onRetry: () => void
  /** It stands beside what is there, such as rows or the rest of a form, and says it in words alone. */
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
