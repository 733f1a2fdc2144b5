import type {ComponentType} from 'react'

import {useAppSelector} from '@/store'
import type {Params} from '@/ui/screen'
import {useWayBack} from '../useWayBack'

export type ProfileProps = {params?: Params<'ProfileScreen'>; onBack: () => void}

type Props = {
  Profile: ComponentType<ProfileProps>
  params?: ProfileProps['params']
  navigation: Parameters<typeof useWayBack>[0]
}

/** The own profile in one of its forms. With another member signed in, nothing of it stays. */
export function OwnProfile({Profile, params, navigation}: Props) {
  const memberId = useAppSelector(({auth}) => auth.user?.id)
  const onBack = useWayBack(navigation)
  return <Profile key={memberId} params={params} onBack={onBack} />
}
