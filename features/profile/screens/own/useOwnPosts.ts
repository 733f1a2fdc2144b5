import {appPlatform, appVersion} from '@/platform/device'
import {useAppDispatch, useAppSelector} from '@/store'
import {getWallPosts} from '@/store/wallPosts'
import {usePaced} from '@/ui/lists/usePaced'
import {useStoredList} from '@/ui/lists/useStoredList'

const perPage = 15

/** The wall posts of whoever is signed in. */
export const useOwnPosts = () => {
  const dispatch = useAppDispatch()
  const posts = useStoredList(
    useAppSelector(state => state.wallPosts),
    perPage,
    (page, rows) => dispatch(getWallPosts(appPlatform, appVersion, page, rows)),
  )
  return usePaced(posts)
}
