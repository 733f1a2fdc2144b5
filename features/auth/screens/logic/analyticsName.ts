/** An e-mail address as analytics may keep it. */
export const analyticsName = (email?: string | null) => email?.replaceAll('@', 'at').replaceAll('.', 'dot')
