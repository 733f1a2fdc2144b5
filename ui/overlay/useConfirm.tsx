import {useState} from 'react'

import {useTranslate} from '../i18n/useTranslate'
import {ConfirmModal} from './ConfirmModal'
import {useOverlay} from './Overlay'

type Question = {
  text: string
  /** What the button says: the verb itself, such as "Delete". */
  verb: string
  /** Gives false when it failed: the question then stands again. */
  action: () => void | boolean | Promise<boolean>
}

/** Asks before something happens: `confirm('Are you sure?', 'Delete', remove)`. Takes English texts. */
export const useConfirm = () => {
  const translate = useTranslate()
  const [question, setQuestion] = useState<Question>()
  useOverlay({
    children: question && (
      <ConfirmModal
        mainText={translate(question.text)}
        submitBtnText={question.verb}
        onSubmit={question.action}
        onCancel={() => setQuestion(undefined)}
      />
    ),
  })
  return (text: string, verb: string, action: Question['action']) => setQuestion({text, verb, action})
}
