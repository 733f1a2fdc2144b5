import type {Looks} from '@/testing/look'
import type {AuthRoutes} from './routes'

export const looks: Looks<AuthRoutes> = {
  LoginScreen: {member: null},
  RegisterScreen: {
    member: null,
    also: {
      terms: {
        press: [
          'By continuing you agree to our Terms of Use and confirm that you have read and understood our Privacy Policy',
        ],
      },
    },
  },
  ForgotPasswordScreen: {member: null},
  VerifyEmailScreen: {member: null, params: {registerEmail: 'cleo@example.test'}},
  VerifyContactScreen: {member: null},
  CompleteProfileScreen: {},
  AfterRegistrationScreen: {member: null, params: {email: 'cleo@example.test'}},
}
