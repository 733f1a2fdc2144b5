import {useState} from 'react'

import type {Visibility} from '@/api/records/common'
import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {reportReasons, SendReportMenuPortal} from '@/features/social/SendReportMenuPortal'
import {useIsStillHere} from '@/ui/navigate'
import {ActionRow} from '@/ui/overlay/ActionRow'
import {ActionsModal} from '@/ui/overlay/ActionsModal'
import {PostModalContent} from './PostModalContent'

type Props = {
  /** The entry of the wall. */
  wallId: Id
  postId: Id
  isMyPost?: boolean
  visibility?: Visibility
  onRemoved: () => void
  onVisibility: (visibility: Visibility) => void
  onClose: () => void
}

/** The menu of a post: its author can delete it or change who sees it, others can report it. */
export function PostOptions({wallId, postId, isMyPost, visibility, onClose, ...on}: Props) {
  const {send} = useServer({outlives: true})
  const isStillHere = useIsStillHere()
  const [isReporting, setIsReporting] = useState(false)

  const close = () => {
    if (isStillHere()) onClose()
  }
  const remove = async () => {
    const {ok} = await send('DELETE', api.deleteWallPost(wallId), {success: true, mayBeGone: true})
    if (ok) {
      close()
      on.onRemoved()
    }
    return ok
  }
  const changeVisibility = async (next: Visibility) => {
    const success = 'Visibility has been changed.'
    const {ok} = await send('PUT', api.deleteWallPost(wallId), {body: {visibility: next}, success})
    if (!ok) return
    close()
    on.onVisibility(next)
  }

  if (isReporting) {
    return (
      <SendReportMenuPortal options={reportReasons} useRadioSelect itemId={postId} type="POST" handleClose={onClose} />
    )
  }
  return (
    <ActionsModal label="More options" handleCancel={onClose}>
      {isMyPost ? (
        <PostModalContent
          visibility={visibility}
          handleRemovePost={remove}
          handleChangeVisibility={next => void changeVisibility(next)}
        />
      ) : (
        <ActionRow title="Report" onPress={() => setIsReporting(true)} />
      )}
    </ActionsModal>
  )
}
