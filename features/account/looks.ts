import type {Looks} from '@/testing/look'
import type {AccountRoutes} from './routes'

export const looks: Looks<AccountRoutes> = {
  SettingsScreen: {},
  EditEmailInfoScreen: {},
  EditPhoneInfoScreen: {},
  EditProfileInfoScreen: {},
  ProfilesScreen: {member: 'uma'},
  ProfilesNewScreen: {member: 'ben', also: {edit: {member: 'uma', params: {isEdit: true}}}},
  PersonaliseScreen: {member: 'uma'},
  EditSizesScreen: {member: 'uma', params: {type: 'clothes', genderId: 155, header: 'Clothes'}},
  PaymentsScreen: {member: 'kay'},
  ChangePasswordScreen: {},
  ResetPasswordScreen: {},
  HelpAndSupportScreen: {},
  HowItWorksScreen: {},
  ConnectSocialMediaScreen: {},
  NotificationsAndConsentsScreen: {},
  BlockedScreen: {member: 'uma'},
  FeedbackScreen: {},
  MarketingEventScreen: {member: 'uma'},
}
