import {EmptyListPlaceholder} from '@/ui/lists/EmptyListPlaceholder'
import {personDrawing} from '@/ui/icons/drawings'

/** There is no such account, or it has blocked whoever looks. */
export function ProfileMissing({onBack}: {onBack: () => void}) {
  return (
    <EmptyListPlaceholder
      icon={personDrawing}
      title="Profile not found"
      description="This profile is no longer available."
      btnText="Go Back"
      onClick={onBack}
    />
  )
}
