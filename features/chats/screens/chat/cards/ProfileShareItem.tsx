import type {SharedOf} from '@/api/records/chats'
import {CardHeader} from './CardHeader'

export const ProfileShareItem = ({item}: {item: SharedOf<'USER'>}) => <CardHeader member={item} />
