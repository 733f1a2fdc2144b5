import {useAppStore} from '@/store'
import {useLeaveFor, useNavigate} from '@/ui/navigate'

/** The screen on which somebody signs in, as analytics calls it. */
export type Place = 'Login' | 'Forgot Password' | 'Sign Up' | 'Verify Email Address'

export type SignInTools = ReturnType<typeof useSignInTools>

/** What every way to sign in works with. */
export const useSignInTools = () => ({store: useAppStore(), navigate: useNavigate(), leaveFor: useLeaveFor()})
