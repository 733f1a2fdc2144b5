import type {ComponentType} from 'react'

import {useAppSelector} from '@/store'
import type {Params, ScreenProps} from '@/ui/screen'

export type ProfileProps = {params?: Params<'ProfileScreen'>; onBack: () => void}

type Props = {
  Profile: ComponentType<ProfileProps>
  params?: ProfileProps['params']
  navigation: Pick<ScreenProps['navigation'], 'goBack'>
}

/** The own profile in one of its forms. With another member signed in, nothing of it stays. */
export function OwnProfile({Profile, params, navigation}: Props) {
  const memberId = useAppSelector(({auth}) => auth.user?.id)
  return <Profile key={memberId} params={params} onBack={navigation.goBack} />
}
