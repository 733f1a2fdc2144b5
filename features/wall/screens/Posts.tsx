import {Screen} from '@/ui/frame/Screen'
import {ScrollPage} from '@/ui/lists/ScrollPage'
import type {ScreenProps} from '@/ui/screen'
import {News} from '../News'

/** A member's wall with one entry on top, as a link opens it. */
export function Posts({route}: ScreenProps<'UserPostsScreen'>) {
  const {username, targetId, targetType} = route.params
  return (
    <Screen menu>
      <ScrollPage>
        {!!username && !!targetId && !!targetType && (
          <News key={username} foreighUsername={username} targetId={targetId} targetType={targetType} />
        )}
      </ScrollPage>
    </Screen>
  )
}
