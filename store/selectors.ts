import type {RootState} from '.'

export const getInit = (state: RootState) => state.init
export const getAuth = (state: RootState) => state.auth
/** Who is signed in, if anybody is. */
export const getMemberId = ({auth}: RootState) => (auth.isLoggedIn ? auth.user?.id : undefined)
export const getPluginUUID = (state: RootState) => state.pluginUUID.uuid
export const getSessionId = (state: RootState) => state.sessions.session_id
export const getDev = (state: RootState) => state.profileInfo.profile?.dev
export const getProfileGenderId = (state: RootState) => state.profileInfo.profile?.gender?.id
