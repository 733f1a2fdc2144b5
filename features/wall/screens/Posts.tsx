import {LinkedComments} from '@/features/social/LinkedComments'
import {useChangeCount} from '@/lib/useChangeCount'
import {Screen} from '@/ui/frame/Screen'
import {ScrollPage} from '@/ui/lists/ScrollPage'
import type {ScreenProps} from '@/ui/screen'
import {News} from '../News'

/** A member's wall with one entry on top, as a link opens it. */
export function Posts({route}: ScreenProps<'UserPostsScreen'>) {
  const {username, targetId, targetType} = route.params
  const links = useChangeCount(route.params)
  return (
    <Screen menu>
      <ScrollPage key={links}>
        {!!username && !!targetId && !!targetType && (
          <News foreighUsername={username} targetId={targetId} targetType={targetType} />
        )}
      </ScrollPage>
      {!!targetId && <LinkedComments of={targetId} kind="socials_posts" link={route.params} />}
    </Screen>
  )
}
