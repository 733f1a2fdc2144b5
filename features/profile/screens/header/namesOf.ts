import type {PublicProfile} from '@/api/records/people'
import {shortened} from '@/lib/shortened'
import {kindOf} from './kinds'

/** What the head of a profile calls an account. The user name is the title where there is no other one. */
export const namesOf = ({username, name, short_name, ...account}: PublicProfile, isOwn: boolean) => {
  const kind = kindOf(account)
  const display = kind === 'member' ? name || short_name : short_name || name
  const isNameless = kind === 'member' ? !isOwn && !name : kind !== 'school' && !short_name
  return {
    display: display && shortened(display, 12),
    handle: `@${name ? username : shortened(username, 15)}`,
    isHandleBig: isNameless,
  }
}
