import {useState} from 'react'

import {ConfirmModal} from './ConfirmModal'
import {useOverlay} from './Overlay'

type Question = {
  text: string
  /** What the button says: the verb itself, such as "Delete". */
  verb: string
  /** Gives false when it failed: the question then stands again. */
  action: () => void | boolean | Promise<boolean>
  /** What the other button says, where "Cancel" could be taken for the action. */
  keep?: string
}

/** Asks before something happens: `confirm('Are you sure?', 'Delete', remove)`. Takes English texts. */
export const useConfirm = () => {
  const [question, setQuestion] = useState<Question>()
  useOverlay({
    children: question && (
      <ConfirmModal
        mainText={question.text}
        submitBtnText={question.verb}
        cancelBtnText={question.keep}
        onSubmit={question.action}
        onCancel={() => setQuestion(undefined)}
      />
    ),
  })
  return (text: string, verb: string, action: Question['action'], keep?: string) =>
    setQuestion({text, verb, action, keep})
}
