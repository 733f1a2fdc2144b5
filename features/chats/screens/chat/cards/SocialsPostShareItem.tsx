import type {SharedOf} from '@/api/records/chats'
import {FitWidthImage} from '@/ui/images/FitWidthImage'
import {CardHeader} from './CardHeader'

export const SocialsPostShareItem = ({item}: {item: SharedOf<'SOCIAL_POST'>}) => (
  <>
    <CardHeader member={item.created_by} />
    {item.images.map(({url}) => (
      <FitWidthImage key={url} source={url} ratio={1} />
    ))}
  </>
)
