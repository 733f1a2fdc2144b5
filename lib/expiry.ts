import type {AccessData} from '@/api/records/auth'

// Without a zone the server means its own time, which is UTC.
const bare = /^(\d{4}-\d\d-\d\d) (\d\d:\d\d:\d\d)$/

/** When a sign-in ends, in milliseconds; NaN when that cannot be told. */
export const expiresAt = (access: AccessData | null) => Date.parse((access?.expire_at ?? '').replace(bare, '$1T$2Z'))

export const hasExpired = (access: AccessData | null) => !(expiresAt(access) > Date.now())
