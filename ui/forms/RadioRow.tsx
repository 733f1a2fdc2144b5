import {Radio} from './Radio'
import {Row, type RowProps} from './Row'

/** One of several, of which one is chosen. They stand in a view with the role "radiogroup". */
export const RadioRow = ({isChosen, ...row}: RowProps & {isChosen: boolean}) => (
  <Row role="radio" aria-checked={isChosen} {...row}>
    <Radio isChosen={isChosen} />
  </Row>
)
